/** One tree of values, addressed by path ("/user/<uid>"); an absent node is null. */
export interface RealtimeDb {
  /** The first value comes at once, also null. */
  listen(path: string, next: (value: unknown) => void, error?: (reason: Error) => void): () => void;
  /** With `where`, only the children of the node in which that field has that value. */
  once(path: string, where?: [field: string, value: string]): Promise<unknown>;
  /** Sets the given fields and keeps the others. */
  merge(path: string, fields: object): Promise<void>;
}
