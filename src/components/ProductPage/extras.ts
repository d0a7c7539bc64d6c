/*
 * Creates one pending component and exports it under eight names, next to a pending call that
 * shares its `productExtras` key.
 */
import { pendingCall, pendingComponent } from '@/foundation/pending/pending';

/**
 * `Record<string, unknown>` accepts props of any name, so the compiler does not check what callers
 * pass.
 */
const standIn = pendingComponent<Record<string, unknown>>('productExtras');

export const PDPNotify = standIn;
export const AddedToCartModal = standIn;
export const PDPPromos = standIn;
export const PDPVideo = standIn;
export const SimilarItemsComponent = standIn;
export const CompleteTheLook = standIn;
export const YmalCarousel = standIn;
export const RecentlyViewed = standIn;
export const addRecentlyViewed = pendingCall('productExtras');
