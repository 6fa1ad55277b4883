import type { Table } from './data';

type Branch = Record<string, unknown>;

const isBranch = (value: unknown): value is Branch =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const stepsOf = (path: string) => path.split('/').filter(Boolean);

const childOf = (value: unknown, step: string) =>
  isBranch(value) && Object.hasOwn(value, step) ? value[step] : null;

/** A copy of the branch in which the path holds the value; null takes the path away. */
function withValue(branch: unknown, [step, ...rest]: string[], value: unknown): unknown {
  if (step === undefined) return value;
  const { [step]: _old, ...others } = isBranch(branch) ? branch : {};
  const child = withValue(childOf(branch, step), rest, value);
  return child === null ? others : { ...others, [step]: child };
}

/** The realtime database: one tree of values, addressed by path. */
export class Tree {
  private readonly listeners = new Set<{ steps: string[]; call: () => void }>();

  constructor(private readonly table: Table<unknown>) {}

  get(path: string): unknown {
    return stepsOf(path).reduce(childOf, this.table.get('root') ?? null);
  }

  set(path: string, value: unknown): void {
    const steps = stepsOf(path);
    this.table.set('root', withValue(this.table.get('root'), steps, value));
    for (const listener of [...this.listeners]) {
      const shared = Math.min(steps.length, listener.steps.length);
      if (steps.slice(0, shared).join('/') === listener.steps.slice(0, shared).join('/')) listener.call();
    }
  }

  /** Sets the given fields and keeps the others. */
  merge(path: string, fields: object): void {
    const old = this.get(path);
    this.set(path, { ...(isBranch(old) ? old : {}), ...fields });
  }

  /** Called after every change at, above or below the path. */
  listen(path: string, call: () => void): () => void {
    const listener = { steps: stepsOf(path), call };
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }
}
