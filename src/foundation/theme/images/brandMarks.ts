import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { imageSet } from './imageSet';

/** The running brand's square `emblem` and wide `wordMark`, to be tinted for their background. */
export const brandMarks = getBrandObject({
  vevozadurodu: imageSet({
    emblem: () => require('@/assets/images/monogram.png'),
    wordMark: () => require('@/assets/images/qmLogo.png'),
  }),
  tamsel: imageSet({
    emblem: () => require('@/assets/images/tamselLogo.png'),
    wordMark: () => require('@/assets/images/tamselLogoText.png'),
  }),
});
