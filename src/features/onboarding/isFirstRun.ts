import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { getStorageValue } from '@/foundation/storage/storageValues';
import { recordFailure } from '@/platform/failures/recordFailure';

/** Whether the welcome pages have yet to be seen. Nothing when the device cannot say, and then they stay away. */
export const isFirstRun = () => getStorageValue(AsyncStorageKeys.FTUE).then((seen) => !seen, recordFailure);
