import { sleep } from '@/foundation/utils/sleep';
import { isRefusal } from './errors';

const REPEAT_DELAY_MS = 500;

/** Gives a request that is safe to send twice a second chance, unless the backend has turned it down. */
export async function repeatOnFailure<T>(send: () => Promise<T>): Promise<T> {
  try {
    return await send();
  } catch (error) {
    if (isRefusal(error)) throw error;
    await sleep(REPEAT_DELAY_MS);
    return send();
  }
}
