/** For work that nobody waits for, and where nobody could help when it fails. */
export const swallowed = (work: Promise<unknown>): Promise<void> =>
  work.then(
    () => {},
    () => {},
  );
