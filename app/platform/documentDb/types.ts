export interface StoredDocument {
  id: string;
  data: Record<string, unknown>;
}

export interface DocumentQuery {
  collection: string;
  where?: [field: string, comparison: '==', value: unknown];
  orderBy?: string;
  direction?: 'asc' | 'desc';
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
  readCollection(name: string): Promise<StoredDocument[]>;
  listenQuery(
    query: DocumentQuery,
    next: (snapshot: { docs: StoredDocument[] }) => void,
    error?: (reason: Error) => void,
  ): () => void;
}
