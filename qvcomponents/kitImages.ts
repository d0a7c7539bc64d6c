/*
 * Names the component kit's bundled pictures. Because of satisfies, every entry is checked as an
 * image source while the exact keys are kept, so a misspelt name fails to compile.
 */
import type { ImageSourcePropType } from 'react-native';

export const kitImages = {
  arrow: require('@/src/assets/kit/arrow.png'),
  clear: require('@/src/assets/kit/clear.png'),
  decrease: require('@/src/assets/kit/decreaseImage.png'),
  heart: require('@/src/assets/kit/heartIcon.png'),
  iconClose: require('@/src/assets/kit/iconClose.png'),
  increase: require('@/src/assets/kit/increaseImage.png'),
  paypalBlue: require('@/src/assets/kit/paypal-logo-blue.png'),
  paypalWhite: require('@/src/assets/kit/paypal-logo-white.png'),
  search: require('@/src/assets/kit/search.png'),
} satisfies Record<string, ImageSourcePropType>;
