import { latestCounts } from '@/platform/utils/latestCounts';

/** To be called by a press that asks for another screen. Tells whether a later one has come since. */
export const askForScreen = latestCounts();
