/*
 * Maps short names to the kit's pictures, each through a literal path, because Metro resolves
 * require calls while it builds the bundle.
 */
import type { ImageSourcePropType } from 'react-native';

/**
 * `satisfies` checks every entry but keeps the exact keys.
 */
export const kitImages = {
  arrow: require('@/assets/kit/arrow.png'),
  clear: require('@/assets/kit/clear.png'),
  decrease: require('@/assets/kit/decreaseImage.png'),
  heart: require('@/assets/kit/heartIcon.png'),
  iconClose: require('@/assets/kit/iconClose.png'),
  increase: require('@/assets/kit/increaseImage.png'),
  paypalBlue: require('@/assets/kit/paypal-logo-blue.png'),
  paypalWhite: require('@/assets/kit/paypal-logo-white.png'),
  search: require('@/assets/kit/search.png'),
} satisfies Record<string, ImageSourcePropType>;
