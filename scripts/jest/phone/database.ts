type Row = Record<string, unknown>;

interface Database {
  exec(sql: string): void;
  run(sql: string, values: unknown[]): void;
  prepare(sql: string, values: unknown[]): { step(): boolean; getAsObject(): Row; free(): void };
}

// This form of it holds the program in itself: the others would fetch theirs, as in a browser.
const sqlite: Promise<{ Database: new () => Database }> = require('sql.js/dist/sql-wasm-inline.js')();

const databases = new Map<string, Database>();

/** SQLite itself: the real statements run. */
export async function openDatabaseAsync(name: string) {
  const { Database } = await sqlite;
  const database = databases.get(name) ?? new Database();
  databases.set(name, database);

  async function getAllAsync(sql: string, ...values: unknown[]): Promise<Row[]> {
    const statement = database.prepare(sql, values);
    const rows: Row[] = [];
    while (statement.step()) rows.push(statement.getAsObject());
    statement.free();
    return rows;
  }
  return {
    getAllAsync,
    getFirstAsync: async (sql: string, ...values: unknown[]) =>
      (await getAllAsync(sql, ...values))[0] ?? null,
    execAsync: async (sql: string) => database.exec(sql),
    runAsync: async (sql: string, ...values: unknown[]) => database.run(sql, values),
  };
}
