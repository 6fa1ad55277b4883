import { createHash } from 'node:crypto';
import { copyFileSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { makeFolder, type Table } from './data';

export interface StoredFile {
  /** Digits that grow with every upload; the bytes lie under this name. */
  generation: string;
  /** Base64, as the app compares it with its own. */
  md5Hash: string;
  contentType: string;
}

const md5 = (bytes: Buffer) => createHash('md5').update(bytes).digest('base64');

/** "/a/b/" is "a/b"; a path with an empty or a climbing step is none. */
export function cleanPath(path: string): string | undefined {
  const clean = path.replace(/^\/|\/$/g, '');
  return clean.split('/').some((step) => ['', '.', '..'].includes(step)) ? undefined : clean;
}

/** Where the small copy of a photo lies. */
export const thumbnailOf = (path: string) => path.replace(/[^/]*$/, 'thumb_$&');

/** File storage. Paths are clean ones. */
export class Files {
  private last = 0;

  constructor(
    private readonly folder: string,
    private readonly table: Table<StoredFile>,
    private readonly now: () => number,
    /** Calls back once the table is stored. */
    private readonly afterSave: (work: () => void) => void,
  ) {
    makeFolder(folder);
  }

  get(path: string): StoredFile | undefined {
    return this.table.get(path);
  }

  read(path: string): Buffer | undefined {
    const file = this.get(path);
    return file && readFileSync(join(this.folder, file.generation));
  }

  put(path: string, bytes: Buffer, contentType: string): StoredFile {
    const about = { md5Hash: md5(bytes), contentType };
    return this.add(path, about, (target) => writeFileSync(target, bytes));
  }

  /** Undefined when there is nothing to copy. */
  copy(from: string, to: string): StoredFile | undefined {
    const file = this.get(from);
    return file && this.add(to, file, (target) => copyFileSync(join(this.folder, file.generation), target));
  }

  delete(path: string): boolean {
    const file = this.table.get(path);
    if (!file) return false;
    this.table.delete(path);
    this.forget(file);
    return true;
  }

  /** What lies directly in a folder, by name. */
  list(folder: string) {
    const below = this.table
      .entries()
      .filter(([path]) => path.startsWith(`${folder}/`))
      .map(([path, file]) => ({ steps: path.slice(folder.length + 1).split('/'), file }));
    const isHere = ({ steps }: { steps: string[] }) => steps.length === 1;
    return {
      files: below.filter(isHere).map(({ steps: [name = ''], file }) => ({ name, file })),
      folders: [...new Set(below.filter((one) => !isHere(one)).map(({ steps: [name = ''] }) => name))],
      version: `${below.length} ${Math.max(0, ...below.map(({ file }) => Number(file.generation)))}`,
    };
  }

  /** All stored files at any depth below a folder. */
  paths(folder: string): string[] {
    return this.table.entries().flatMap(([path]) => (path.startsWith(`${folder}/`) ? path : []));
  }

  private add(
    path: string,
    { md5Hash, contentType }: Omit<StoredFile, 'generation'>,
    write: (target: string) => void,
  ): StoredFile {
    const old = this.table.get(path);
    this.last = Math.max(this.last + 1, this.now() * 1000);
    const file = { generation: String(this.last), md5Hash, contentType };
    write(join(this.folder, file.generation));
    this.table.set(path, file);
    if (old) this.forget(old);
    return file;
  }

  private forget(file: StoredFile): void {
    this.afterSave(() => rmSync(join(this.folder, file.generation), { force: true }));
  }
}
