import { createHash } from 'node:crypto';
import * as fs from 'node:fs';
import { addressOf, expo, fileAt, folder } from './phone';
import { fetch } from './program';

export class FileSystem extends expo.NativeModule {
  documentDirectory = addressOf(folder('Documents'));
  cacheDirectory = addressOf(folder('Caches'));

  async getInfoAsync(address: string) {
    const file = fileAt(address);
    if (!fs.existsSync(file)) return { exists: false };
    const about = fs.statSync(file);
    const isDirectory = about.isDirectory();
    const md5 = isDirectory ? undefined : createHash('md5').update(fs.readFileSync(file)).digest('hex');
    return { exists: true, isDirectory, size: about.size, md5 };
  }
  async deleteAsync(address: string) {
    fs.rmSync(fileAt(address), { recursive: true, force: true });
  }
  async moveAsync({ from, to }: { from: string; to: string }) {
    fs.renameSync(fileAt(from), fileAt(to));
  }
  async copyAsync({ from, to }: { from: string; to: string }) {
    if (from.startsWith('ph://') && fs.existsSync(fileAt(to))) throw new Error(`${to} is there`);
    fs.copyFileSync(fileAt(from), fileAt(to));
  }
  async makeDirectoryAsync(address: string) {
    fs.mkdirSync(fileAt(address), { recursive: true });
  }
  readDirectoryAsync = async (address: string) => fs.readdirSync(fileAt(address));

  async uploadTaskStartAsync(
    url: string,
    address: string,
    _id: string,
    { headers, httpMethod }: { headers: Record<string, string>; httpMethod: string },
  ) {
    const body = fs.readFileSync(fileAt(address));
    const answer = await fetch(url, { method: httpMethod, headers, body });
    return { status: answer.status, body: await answer.text() };
  }
  async downloadResumableStartAsync(url: string, address: string) {
    const answer = await fetch(url);
    fs.writeFileSync(fileAt(address), Buffer.from(await answer.arrayBuffer()));
    return { status: answer.status, headers: Object.fromEntries(answer.headers) };
  }
  async networkTaskCancelAsync() {}
  getFreeDiskStorageAsync = async () => 1e9;
}
