import { registerLazyBlocks } from '@/features/engagement/renderer/EngagementBlockRegistry';

/** The blocks that belong to features above the renderer. Each one's code loads when it is first drawn. */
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
