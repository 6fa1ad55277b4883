import type { Table } from './data';

interface Planned {
  kind: string;
  id: string;
}

/**
 * What a real backend does some time after it has answered: making a thumbnail, fulfilling an order. Work that
 * was planned before a restart is done after it.
 */
export class LaterWork {
  private readonly kinds = new Map<string, (id: string) => void | Promise<void>>();

  constructor(
    private readonly table: Table<Planned>,
    private readonly wait: () => number,
  ) {}

  /** How one kind of work is done. Twice must be harmless. */
  on(kind: string, work: (id: string) => void | Promise<void>): void {
    this.kinds.set(kind, work);
  }

  plan(kind: string, id: string): void {
    const key = `${kind} ${id}`;
    this.table.set(key, { kind, id });
    setTimeout(() => this.run(key), this.wait());
  }

  /** Takes up what an earlier run left. */
  resume(): void {
    for (const [, { kind, id }] of this.table.entries()) this.plan(kind, id);
  }

  private async run(key: string): Promise<void> {
    const planned = this.table.get(key);
    if (!planned) return;
    try {
      await this.kinds.get(planned.kind)?.(planned.id);
    } catch (error) {
      console.error(`${key} failed: ${(error as Error).message}`);
    }
    // The work may have planned itself again.
    if (this.table.get(key) === planned) this.table.delete(key);
  }
}
