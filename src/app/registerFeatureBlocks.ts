import { registerLazyBlocks } from '@/features/engagement/renderer/EngagementBlockRegistry';

/** The blocks whose code loads when they are first drawn: those of features above the renderer, and two of its own. */
export function registerFeatureBlocks(): void {
  registerLazyBlocks({
    MyStore: async () => (await import('@/features/forYou/MyStore')).MyStore,
    RecentOrders: async () => (await import('@/features/forYou/RecentOrders')).RecentOrders,
    RecentlyViewedComponent: async () =>
      (await import('@/features/forYou/RecentlyViewedComponent')).RecentlyViewedComponent,
    WishlistComponent: async () =>
      (await import('@/features/forYou/wishlist/WishlistComponent')).WishlistComponent,
    TodaysEdit: async () =>
      (await import('@/features/engagement/carousels/todaysEdit/StyleQuizProductsCarousel'))
        .StyleQuizProductsCarousel,
    Countdown: async () => (await import('@/features/engagement/blocks/CountdownTimer')).CountdownTimer,
    PollWithCarousel: async () => (await import('@/features/polls/PollWithCarousel')).PollWithCarousel,
    PollWithGrid: async () => (await import('@/features/polls/PollWithGrid')).PollWithGrid,
    PollWithTextField: async () => (await import('@/features/polls/PollWithTextField')).PollWithTextField,
  });
}
