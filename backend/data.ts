import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { StartError } from './startError';

/** Records by id. To change one, set a new one: what `get` hands out belongs to the table. */
export interface Table<T> {
  get(id: string): T | undefined;
  set(id: string, record: T): void;
  delete(id: string): void;
  entries(): [id: string, record: T][];
}

const SHORTEST_DELAY = 50;
/** Saving takes at most this share of the time: with much data every request would wait for it. */
const SAVING_SHARE = 1 / 20;

export function makeFolder(path: string): void {
  try {
    mkdirSync(path, { recursive: true });
  } catch (error) {
    throw new StartError(`The folder ${path} cannot be used: ${(error as Error).message}.`);
  }
}

/** The text of a file that may be absent. */
export function readIfThere(path: string): string | undefined {
  try {
    return readFileSync(path, 'utf8');
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'ENOENT') return undefined;
    throw new StartError(`${path} cannot be read: ${(error as Error).message}.`);
  }
}

/** A file is there whole or not at all, whenever the process ends. */
export function writeWhole(path: string, content: string): void {
  writeFileSync(`${path}.new`, content, { mode: 0o600 });
  renameSync(`${path}.new`, path);
}

/** All records of the backend, in one JSON file that follows every change. */
export class Data {
  /** Whether this is the first start on the folder. */
  readonly isNew: boolean;
  private readonly path: string;
  private readonly tables: Map<string, Map<string, unknown>>;
  private planned: NodeJS.Timeout | undefined;
  private saveDelay = SHORTEST_DELAY;
  private readonly whenSaved: (() => void)[] = [];

  constructor(folder: string) {
    this.path = join(folder, 'data.json');
    this.tables = this.read();
    this.isNew = this.tables.size === 0;
  }

  table<T>(name: string): Table<T> {
    const records = () => this.tables.get(name) as Map<string, T> | undefined;
    return {
      get: (id) => records()?.get(id),
      set: (id, record) => {
        if (!this.tables.has(name)) this.tables.set(name, new Map());
        records()?.set(id, record);
        this.planSave();
      },
      delete: (id) => {
        if (records()?.delete(id)) this.planSave();
      },
      entries: () => [...(records() ?? [])],
    };
  }

  tableNames(): string[] {
    return [...this.tables.keys()];
  }

  /** Does something once the file tells of all changes until now: what it names must be there after any stop. */
  afterSave(work: () => void): void {
    this.whenSaved.push(work);
  }

  save(): void {
    clearTimeout(this.planned);
    this.planned = undefined;
    const start = performance.now();
    const plain = Object.fromEntries(
      [...this.tables].map(([name, records]) => [name, Object.fromEntries(records)]),
    );
    try {
      writeWhole(this.path, JSON.stringify(plain));
      for (const work of this.whenSaved.splice(0)) work();
    } catch (error) {
      console.error(`The latest changes are not saved: ${(error as Error).message}.`);
    }
    this.saveDelay = Math.max(SHORTEST_DELAY, (performance.now() - start) / SAVING_SHARE);
  }

  private planSave(): void {
    this.planned ??= setTimeout(() => this.save(), this.saveDelay);
  }

  private read(): Map<string, Map<string, unknown>> {
    const text = readIfThere(this.path);
    if (text === undefined) return new Map();
    try {
      const tables = Object.entries(JSON.parse(text) as Record<string, Record<string, unknown>>);
      return new Map(tables.map(([name, records]) => [name, new Map(Object.entries(records))]));
    } catch {
      throw new StartError(
        `${this.path} is damaged and stays as it is; repair it, or move it away to start with no data.`,
      );
    }
  }
}
