import { isAxiosError } from 'axios';

/** The status with which the platform itself has refused a request. A gateway's 404 says nothing about the shop. */
export const refusalStatus = (error: unknown): number | undefined =>
  isAxiosError<{ statusCode?: number } | null>(error) ? error.response?.data?.statusCode : undefined;

/** For `catch`: replaces a failure by the operation's own text. */
export const failWith =
  (text: string) =>
  (cause: unknown): never => {
    throw new Error(text, { cause });
  };

/** An operation that this data source does not carry out. */
export const notCarriedOut = (): Promise<never> => Promise.reject(new Error('TODO'));
