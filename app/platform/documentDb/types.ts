export interface StoredDocument {
  id: string;
  data: Record<string, unknown>;
}

export interface DocumentQuery {
  collection: string;
  where?: [field: string, comparison: '==', value: unknown];
  /** A field, or one within it: "created.date". */
  orderBy?: string;
  direction?: 'asc' | 'desc';
  limit?: number;
}

/** Stands for the moment of the write, by the clock of the service. It is read as {seconds, nanoseconds}. */
export const SERVER_TIME = { moment: 'of the write' } as const;

export interface DocumentWrite {
  /** "<collection>/<id>" */
  path: string;
  /** Sets these and keeps the others; without them, the document is deleted. */
  fields?: object;
  /** The document as its change was worked out from it: when it is another one by now, nothing is written. */
  seen?: StoredDocument['data'] | null;
}

export interface DocumentDb {
  /** `path` is "<collection>/<id>". The first answer comes at once; undefined for an absent document. */
  listenDoc(
    path: string,
    next: (data: Record<string, unknown> | undefined) => void,
    error?: (reason: Error) => void,
  ): () => void;
  /** Sets the given fields and keeps the others. */
  merge(path: string, fields: object): Promise<void>;
  /** Null for an absent document. */
  readDoc(path: string): Promise<StoredDocument['data'] | null>;
  readCollection(name: string, options?: Omit<DocumentQuery, 'collection'>): Promise<StoredDocument[]>;
  /** Makes a document and resolves with its id. */
  add(collection: string, fields: object): Promise<string>;
  delete(path: string): Promise<void>;
  /** Writes all of them or none. */
  batch(writes: DocumentWrite[]): Promise<void>;
  /**
   * Sets the fields that `change` makes of the stored ones, which nobody else can have changed meanwhile, and resolves
   * with them. `change` may run several times.
   */
  update<Fields extends object>(
    path: string,
    change: (stored: StoredDocument['data'] | null) => Fields,
  ): Promise<Fields>;
  listenQuery(
    query: DocumentQuery,
    next: (snapshot: { docs: StoredDocument[] }) => void,
    error?: (reason: Error) => void,
  ): () => void;
}
