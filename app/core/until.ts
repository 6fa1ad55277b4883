/** Resolves at the first change after which the condition holds. */
export const until = (holds: () => boolean, onChange: (listener: () => void) => () => void) =>
  new Promise<void>((resolve) => {
    if (holds()) return resolve();
    const stop = onChange(() => {
      if (!holds()) return;
      stop();
      resolve();
    });
  });
