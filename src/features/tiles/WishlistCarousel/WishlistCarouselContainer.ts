/*
 * Shows the wishlist carousel subject to the wishlist feature, through withFeature.
 */
import { Features } from '@/foundation/features/types';
import { withFeature } from '@/foundation/features/withFeature';
import { WishlistCarousel } from './WishlistCarousel';

export const WishlistCarouselContainer = withFeature(WishlistCarousel, Features.WISHLIST);
