/** For `catch`: replaces a failure by the operation's own text. */
export const failWith =
  (text: string) =>
  (cause: unknown): never => {
    throw new Error(text, { cause });
  };

/** An operation that this data source does not carry out. */
export const notCarriedOut = (): Promise<never> => Promise.reject(new Error('TODO'));
