import { randomUUID } from 'node:crypto';
import { join } from 'node:path';
import sharp from 'sharp';
import { addressOf, expo, fileAt, folder } from './phone';
import { fetch, whileRunning } from './program';

interface Size {
  width: number;
  height: number;
}

/** Once more when a connection that was kept turns out to be closed, as phones do. */
const load = (address: string) => fetch(address).catch(() => fetch(address));

/** Of a picture on the phone or in the web, upright. Rejects when it cannot be drawn. */
export async function sizeOf(address: string): Promise<Size> {
  const content = address.startsWith('http')
    ? Buffer.from(await (await load(address)).arrayBuffer())
    : fileAt(address);
  const { info } = await whileRunning(sharp(content).rotate().toBuffer({ resolveWithObject: true }));
  return { width: info.width, height: info.height };
}

class Picture extends expo.SharedObject {
  constructor(
    private content: Buffer,
    readonly width: number,
    readonly height: number,
  ) {
    super();
  }
  async saveAsync({ format, compress }: { format: 'jpeg' | 'png'; compress: number }) {
    const file = join(folder('Caches'), `${randomUUID()}.${format}`);
    const drawn = sharp(this.content).toFormat(format, { quality: Math.round(compress * 100) });
    await whileRunning(drawn.toFile(file));
    return { uri: addressOf(file), width: this.width, height: this.height };
  }
  release() {}
}

class Work extends expo.SharedObject {
  private size?: Size;
  constructor(private address: string) {
    super();
  }
  resize(size: Size) {
    this.size = size;
  }
  async renderAsync() {
    const upright = sharp(fileAt(this.address)).rotate();
    const changed = this.size ? upright.resize({ ...this.size, fit: 'fill' }) : upright;
    const { data, info } = await whileRunning(changed.toBuffer({ resolveWithObject: true }));
    return new Picture(data, info.width, info.height);
  }
  release() {}
}

export class ImageManipulator extends expo.NativeModule {
  Context = Work;
  Image = Picture;
  manipulate = (address: string) => new Work(address);
}
