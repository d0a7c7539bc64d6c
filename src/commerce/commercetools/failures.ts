import { responseOf } from '@/platform/http/HttpClient';

/** The status with which the platform itself has refused a request. A gateway's 404 says nothing about the shop. */
export const refusalStatus = (error: unknown): number | undefined =>
  responseOf<{ statusCode?: number } | null>(error)?.data?.statusCode;

/** The request went through, but what came back is none of the platform's documents. */
export class NoDocumentError extends Error {
  override message = 'The answer is no document of the platform';
}

/** For `catch`: replaces a failure by the operation's own text. */
export const failWith =
  (text: string) =>
  (cause: unknown): never => {
    throw new Error(text, { cause });
  };

/** An operation that this data source does not carry out. */
export const notCarriedOut = (): Promise<never> => Promise.reject(new Error('TODO'));
