import { isIos } from '@/foundation/utils/os';

/** What the second brand's own links begin with. */
export const getBaseURL = (): string => (isIos ? 'dazedeved://' : 'dazedeved://app/');
