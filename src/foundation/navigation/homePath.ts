import { getBrandObject } from '@/foundation/brand/getBrandObject';

/** The path of the brand's first tab, without a leading slash. */
export const HOME_PATH = getBrandObject({ vevozadurodu: 'for-you', tamsel: 'feed' });
