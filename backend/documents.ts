import type { CloudTime } from '../app/photoBooks/photoBooks/types';
import type { DocumentQuery, StoredDocument } from '../app/platform/documentDb/types';
import type { Data } from './data';

type Fields = StoredDocument['data'];

const tablePrefix = 'documents/';

function split(path: string): [collection: string, id: string] {
  const end = path.lastIndexOf('/');
  return [path.slice(0, end), path.slice(end + 1)];
}

/** Moments sort by their seconds, under whichever of their names. */
function sortable(value: unknown): string | number {
  if (typeof value !== 'object' || value === null) return value as string | number;
  const { seconds, _seconds = seconds, nanoseconds, _nanoseconds = nanoseconds } = value as CloudTime;
  return (_seconds ?? 0) + (_nanoseconds ?? 0) / 1e9;
}

/** The document database: collections of records that queries can watch. */
export class Documents {
  private readonly listeners = new Set<{ collection: string; call: () => void }>();

  constructor(private readonly data: Data) {}

  /** `path` is "<collection>/<id>", here and below. */
  get(path: string): Fields | undefined {
    const [collection, id] = split(path);
    return this.records(collection).get(id);
  }

  set(path: string, fields: Fields): void {
    const [collection, id] = split(path);
    this.records(collection).set(id, fields);
    this.changed(collection);
  }

  /** With everything below it. */
  delete(path: string): void {
    for (const below of this.collections().filter((name) => name.startsWith(`${path}/`))) {
      for (const document of this.find({ collection: below })) this.delete(`${below}/${document.id}`);
    }
    const [collection, id] = split(path);
    this.records(collection).delete(id);
    this.changed(collection);
  }

  find({ collection, where, orderBy, direction, limit }: DocumentQuery): StoredDocument[] {
    const found = this.records(collection)
      .entries()
      .map(([id, data]) => ({ id, data }))
      .filter(({ data }) => !where || data[where[0]] === where[2]);
    if (orderBy) {
      const sign = direction === 'desc' ? -1 : 1;
      const steps = orderBy.split('.');
      const key = ({ data }: StoredDocument) =>
        sortable(steps.reduce<unknown>((value, step) => (value as Fields | undefined)?.[step], data));
      found.sort((a, b) => (key(a) < key(b) ? -sign : key(a) > key(b) ? sign : 0));
    }
    return found.slice(0, limit);
  }

  collections(): string[] {
    return this.data
      .tableNames()
      .flatMap((name) => (name.startsWith(tablePrefix) ? name.slice(tablePrefix.length) : []));
  }

  /** Called after every change of the collection. */
  listen(collection: string, call: () => void): () => void {
    const listener = { collection, call };
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }

  private records(collection: string) {
    return this.data.table<Fields>(tablePrefix + collection);
  }

  private changed(collection: string): void {
    for (const listener of [...this.listeners]) if (listener.collection === collection) listener.call();
  }
}
