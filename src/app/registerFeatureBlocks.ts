import { StyleQuizProductsCarousel } from '@/features/engagement/carousels/todaysEdit/StyleQuizProductsCarousel';
import { registerBlocks, registerLazyBlocks } from '@/features/engagement/renderer/EngagementBlockRegistry';
import { MyStore } from '@/features/forYou/MyStore';
import { RecentlyViewedComponent } from '@/features/forYou/RecentlyViewedComponent';
import { RecentOrders } from '@/features/forYou/RecentOrders';
import { WishlistComponent } from '@/features/forYou/wishlist/WishlistComponent';

/** The blocks of features above the renderer, and two of its own. */
export function registerFeatureBlocks(): void {
  // The launch draws these.
  registerBlocks({
    MyStore,
    RecentOrders,
    RecentlyViewedComponent,
    WishlistComponent,
    TodaysEdit: StyleQuizProductsCarousel,
  });
  // The code of the others loads when they are first drawn.
  registerLazyBlocks({
    Countdown: async () => (await import('@/features/engagement/blocks/CountdownTimer')).CountdownTimer,
    PollWithCarousel: async () => (await import('@/features/polls/PollWithCarousel')).PollWithCarousel,
    PollWithGrid: async () => (await import('@/features/polls/PollWithGrid')).PollWithGrid,
    PollWithTextField: async () => (await import('@/features/polls/PollWithTextField')).PollWithTextField,
  });
}
