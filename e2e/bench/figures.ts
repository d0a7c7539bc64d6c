export interface Figure {
  label: string;
  unit: 'ms' | 'KB' | '%' | '';
  /** The most that it may be: an amount, or a share of one of the baseline's figures. */
  target?: number | { share: number; of: keyof typeof recordedBaseline };
}

/** Commit 9171c85 on the machine where the targets were set. `--baseline` measures it on this one. */
export const recordedBaseline = {
  launch: 1100,
  listing: 1250,
  bag: 1000,
  productScreen: 390,
  productOverlay: 390,
  scrollTask: 123,
  typingTask: 73,
  // Of the empty app on a phone's engine.
  launchWork: 78,
  listingWork: 32,
};

const noSlower = (of: keyof typeof recordedBaseline) => ({ share: 1, of });
const asListing = { share: 0.55, of: 'listing' } as const;
const asScrolling = { share: 0.65, of: 'scrollTask' } as const;

export const figures = {
  launchWork: {
    label: 'On a phone: script up to the first screen',
    unit: 'ms',
    target: { share: 3, of: 'launchWork' },
  },
  launchCalls: { label: '  functions called', unit: '' },
  launchCommits: { label: '  times drawn', unit: '', target: 10 },
  launchViews: { label: '  native views', unit: '', target: 250 },
  listingWork: {
    label: 'On a phone: script from a press to a listing',
    unit: 'ms',
    target: { share: 3, of: 'listingWork' },
  },
  listingCalls: { label: '  functions called', unit: '' },
  listingCommits: { label: '  times drawn', unit: '', target: 15 },
  listingViews: { label: '  more native views', unit: '', target: 350 },
  productWork: {
    label: 'On a phone: script from a tile to its product',
    unit: 'ms',
    target: { share: 4.2, of: 'listingWork' },
  },
  productCalls: { label: '  functions called', unit: '' },
  productCommits: { label: '  times drawn', unit: '', target: 10 },
  productViews: { label: '  more native views', unit: '', target: 350 },
  deepestView: { label: 'On a phone: native views inside one another', unit: '', target: 35 },

  launch: {
    label: "Launch to the shop tab's content, returning guest",
    unit: 'ms',
    target: noSlower('launch'),
  },
  script: { label: 'Script loaded up to then, gzipped', unit: 'KB', target: 700 },

  listing: { label: 'Press to content: listing', unit: 'ms', target: asListing },
  bag: { label: 'Press to content: bag', unit: 'ms', target: { share: 0.55, of: 'bag' } },
  productScreen: {
    label: 'Press to content: product, from the bag',
    unit: 'ms',
    target: noSlower('productScreen'),
  },
  productOverlay: {
    label: 'Press to content: product, from a tile',
    unit: 'ms',
    target: noSlower('productOverlay'),
  },
  productOverlayInAll: { label: '  the same with its two opening animations', unit: 'ms' },
  forYou: { label: 'Press to content: For You', unit: 'ms', target: asListing },
  discover: { label: 'Press to content: Discover', unit: 'ms', target: asListing },
  story: { label: 'Press to content: story', unit: 'ms', target: asListing },
  feed: { label: 'Press to content: feed', unit: 'ms', target: asListing },
  orders: { label: 'Press to content: order history', unit: 'ms', target: asListing },

  scrollTask: { label: 'Longest task, scrolling 2,000 products', unit: 'ms', target: asScrolling },
  tiles: { label: 'Tiles mounted with 2,000 products', unit: '', target: 80 },
  typingTask: {
    label: 'Longest task, typing an address',
    unit: 'ms',
    target: { share: 0.65, of: 'typingTask' },
  },
  swipeTask: { label: 'Longest task, swiping a carousel', unit: 'ms', target: asScrolling },
  feedTask: { label: 'Longest task, scrolling the feed', unit: 'ms', target: asScrolling },

  restingDrawing: { label: 'At rest after all tabs: steps of drawing', unit: '', target: 0 },
  restingRequests: { label: 'At rest after all tabs: requests', unit: '', target: 0 },
  restingTimers: { label: 'At rest after all tabs: timers fired', unit: '' },
  productHeap: { label: 'Heap growth over 50 openings of a product', unit: '%', target: 5 },
  storyHeap: { label: 'Heap growth over 50 openings of a story', unit: '%', target: 5 },
} satisfies Record<string, Figure>;

export type Readings = Partial<Record<keyof typeof figures, number>>;
