/** Whether a newer version than the installed one is published: "4.13.0" is newer than "4.9.2". */
export function isOutdated(installed: string, latest: string): boolean {
  const own = installed.split('.').map(Number);
  for (const [place, piece] of latest.split('.').map(Number).entries()) {
    const difference = piece - (own[place] ?? Number.NaN);
    // What cannot be compared counts as equal.
    if (difference) return difference > 0;
  }
  return false;
}
