import { einsteinDataSource } from '@/commerce/recommendations/einsteinDataSource';
import { StyleQuizProductsCarousel } from '@/features/engagement/carousels/todaysEdit/StyleQuizProductsCarousel';
import { registerBlocks, registerLazyBlocks } from '@/features/engagement/renderer/EngagementBlockRegistry';
import { MyStore } from '@/features/forYou/MyStore';
import { RecentlyViewedComponent } from '@/features/forYou/RecentlyViewedComponent';
import { RecentOrders } from '@/features/forYou/RecentOrders';
import { WishlistComponent } from '@/features/forYou/wishlist/WishlistComponent';
import { env } from '@/framework/env/env';

/** The blocks of features above the renderer, and two of its own. Those of a service that this build lacks are not drawn. */
export function registerFeatureBlocks(): void {
  registerBlocks({
    MyStore: () => MyStore,
    RecentOrders: () => RecentOrders,
    RecentlyViewedComponent: () => RecentlyViewedComponent,
    WishlistComponent: () => WishlistComponent,
    ...(einsteinDataSource && { TodaysEdit: () => StyleQuizProductsCarousel }),
  });
  // The code of the others loads when they are first drawn.
  registerLazyBlocks({
    Countdown: async () => (await import('@/features/engagement/blocks/CountdownTimer')).CountdownTimer,
  });
  if (!env.app.alchemerDataSource) return;
  registerLazyBlocks({
    PollWithCarousel: async () => (await import('@/features/polls/PollWithCarousel')).PollWithCarousel,
    PollWithGrid: async () => (await import('@/features/polls/PollWithGrid')).PollWithGrid,
    PollWithTextField: async () => (await import('@/features/polls/PollWithTextField')).PollWithTextField,
  });
}
