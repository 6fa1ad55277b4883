import type { Context } from './context';

const MINUTE = 60_000;
const A_MINUTE = 10;

/** Slows down who tries one password or code after another. */
export function guessesOf({ table, now }: Context, what: 'passwords' | 'codes') {
  const guesses = table<number[]>(`guesses/${what}`);
  const recent = (who: string) => (guesses.get(who) ?? []).filter((time) => Math.abs(now() - time) < MINUTE);
  return {
    areTooMany: (who: string) => recent(who).length >= A_MINUTE,
    count: (who: string) => guesses.set(who, [...recent(who), now()]),
    forget: (who: string) => guesses.delete(who),
  };
}
