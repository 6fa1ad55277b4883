/** Runs at most so many jobs at once, in the order in which they came. None starts before the call has returned. */
export function createQueue(limit: number) {
  let running = 0;
  const waiting: (() => void)[] = [];

  return async <Result>(job: () => Promise<Result>): Promise<Result> => {
    await new Promise<void>((start) => {
      if (running === limit) waiting.push(start);
      else {
        running += 1;
        start();
      }
    });
    try {
      return await job();
    } finally {
      const next = waiting.shift();
      if (next) next();
      else running -= 1;
    }
  };
}
