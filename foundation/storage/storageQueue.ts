let tail: Promise<unknown> = Promise.resolve();

/** Runs jobs strictly one at a time, first in, first out. A failed job fails only its own caller. */
export const storageQueue = {
  enqueue<T>(job: () => Promise<T>): Promise<T> {
    const result = tail.then(job);
    tail = result.catch(() => undefined);
    return result;
  },
};
