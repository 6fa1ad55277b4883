type Row = Record<string, unknown>;

interface Database {
  export(): Uint8Array;
  exec(sql: string): void;
  run(sql: string, values: unknown[]): void;
  prepare(sql: string, values: unknown[]): { step(): boolean; getAsObject(): Row; free(): void };
}

// This form of it holds the program in itself: the others would fetch theirs, as in a browser.
const sqlite: Promise<{ Database: new (file?: Uint8Array) => Database }> =
  require('sql.js/dist/sql-wasm-inline.js')();

const databases = new Map<string, Database>();

/** Writes nonsense over a part of the file, as a phone whose storage wears out. */
export async function damage(name: string, from: number, to: number): Promise<void> {
  const { Database } = await sqlite;
  const file = databases.get(name)?.export();
  if (!file) throw new Error(`There is no database ${name}`);
  databases.set(name, new Database(file.fill(0xff, from * file.length, to * file.length)));
}

export async function deleteDatabaseAsync(name: string): Promise<void> {
  databases.delete(name);
}

/** SQLite itself: the real statements run. */
export async function openDatabaseAsync(name: string) {
  const { Database } = await sqlite;
  const opened = databases.get(name) ?? new Database();
  databases.set(name, opened);
  // The file may have been damaged since.
  const file = () => databases.get(name) ?? opened;

  async function* getEachAsync(sql: string, ...values: unknown[]): AsyncGenerator<Row> {
    const statement = file().prepare(sql, values);
    try {
      while (statement.step()) yield statement.getAsObject();
    } finally {
      statement.free();
    }
  }
  async function getAllAsync(sql: string, ...values: unknown[]): Promise<Row[]> {
    const rows: Row[] = [];
    for await (const row of getEachAsync(sql, ...values)) rows.push(row);
    return rows;
  }
  return {
    getEachAsync,
    getAllAsync,
    getFirstAsync: async (sql: string, ...values: unknown[]) =>
      (await getAllAsync(sql, ...values))[0] ?? null,
    execAsync: async (sql: string) => file().exec(sql),
    runAsync: async (sql: string, ...values: unknown[]) => file().run(sql, values),
    closeAsync: async () => {},
  };
}
