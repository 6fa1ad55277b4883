/**
 * Makes random values: `uuid` an id as text, `bytes` an array of `count` bytes.
 */
export interface Random {
  uuid(): string;
  bytes(count: number): Uint8Array;
}
