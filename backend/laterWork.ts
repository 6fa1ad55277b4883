import type { Table } from './data';

/** Something that the backend will do for a member by itself. */
interface Planned {
  kind: string;
  userId: string;
  id: string;
  /** When it is due. */
  at: number;
}

type Work = (planned: Planned) => void | Promise<void>;

const keyOf = (...parts: string[]) => parts.join(' ');

const LONGEST_TIMER = 2 ** 31 - 1;

/**
 * What a real backend does some time after it has answered: making a thumbnail, fulfilling an order, opening the
 * next month's set. Everything has its date, so it is also done after a jump of the clock or a restart, in order.
 */
export class LaterWork {
  private readonly kinds = new Map<string, Work>();
  private readonly running = new Set<Planned>();
  private timer: NodeJS.Timeout | undefined;

  constructor(
    private readonly table: Table<Planned>,
    private readonly now: () => number,
    private readonly wait: () => number,
  ) {}

  /** How one kind of work is done. Twice must be harmless. */
  on(kind: string, work: Work): void {
    this.kinds.set(kind, work);
  }

  plan(kind: string, userId: string, id: string, at = this.now() + this.wait()): void {
    this.table.set(keyOf(kind, userId, id), { kind, userId, id, at });
    this.setTimer();
  }

  isPlanned(kind: string, userId: string, id: string): boolean {
    return this.table.get(keyOf(kind, userId, id)) !== undefined;
  }

  /** Does everything that is due, the oldest first. What takes no time is done when this returns. */
  async catchUp(): Promise<void> {
    const slow: (Promise<void> | undefined)[] = [];
    for (let next = this.next(); next && next[1].at <= this.now(); next = this.next()) {
      slow.push(this.run(...next));
    }
    this.setTimer();
    await Promise.all(slow);
  }

  private next(): [key: string, planned: Planned] | undefined {
    return this.table
      .entries()
      .filter(([, planned]) => !this.running.has(planned))
      .sort(([, one], [, other]) => one.at - other.at)[0];
  }

  private setTimer(): void {
    clearTimeout(this.timer);
    const next = this.next();
    if (!next) return;
    const wait = Math.max(0, next[1].at - this.now());
    this.timer = setTimeout(() => this.catchUp(), Math.min(wait, LONGEST_TIMER));
  }

  /** Is done when it returns, unless the work itself takes a while. */
  private run(key: string, planned: Planned): Promise<void> | undefined {
    const fail = (error: Error) => console.error(`${key} failed: ${error.message}`);
    const end = () => {
      this.running.delete(planned);
      // The work may have planned itself again.
      if (this.table.get(key) === planned) this.table.delete(key);
    };
    this.running.add(planned);
    try {
      const work = this.kinds.get(planned.kind)?.(planned);
      if (work) return work.catch(fail).finally(end);
    } catch (error) {
      fail(error as Error);
    }
    end();
  }
}
