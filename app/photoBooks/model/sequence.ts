/** `order` with what it lacks of `others`, each behind its neighbour there. */
export function sequenceWith(order: string[], others: string[]): string[] {
  const whole = [...new Set(order)];
  for (const [place, id] of others.entries()) {
    if (!whole.includes(id)) whole.splice(whole.indexOf(others[place - 1] ?? '') + 1, 0, id);
  }
  return whole;
}
