export type Entry<Text = string> = [key: string, text: Text];

/** The device's lasting storage. A failed read or write rejects. */
export interface KeyValueStore {
  get(key: string): Promise<string | null>;
  set(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
  keys(): Promise<string[]>;
  /** All entries whose keys begin so. */
  read(beginning: string): Promise<Entry[]>;
  /** All of it or nothing, whenever the program ends. null removes. */
  write(entries: Entry<string | null>[]): Promise<void>;
  /** Does the work while no other tab of the browser does any. A phone has one program. */
  alone?(work: () => Promise<void>): Promise<void>;
  /** Calls the listener when a damaged storage has been replaced, and may lack some of what it held. */
  onDamage?(listener: () => void): void;
  /** One value that a program still leaves behind when it ends in this very moment; null for none. */
  lastWords: {
    read(): unknown;
    write(value: unknown): void;
  };
}
