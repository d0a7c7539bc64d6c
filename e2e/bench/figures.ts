export interface Figure {
  label: string;
  unit: 'ms' | 'KB' | '%' | '';
  /** The most that it may be at full speed. */
  target?: number;
}

export const figures = {
  launch: { label: "Launch to the shop tab's content, returning guest", unit: 'ms', target: 1500 },
  script: { label: 'Script loaded up to then, gzipped', unit: 'KB', target: 850 },
  listing: { label: 'Press to content: listing', unit: 'ms', target: 300 },
  productScreen: { label: 'Press to content: product, from the bag', unit: 'ms', target: 300 },
  productOverlay: { label: 'Press to content: product, from a tile', unit: 'ms', target: 300 },
  productOverlayInAll: { label: '  the same with its two opening animations', unit: 'ms' },
  bag: { label: 'Press to content: bag', unit: 'ms', target: 300 },
  scrollTask: { label: 'Longest task, scrolling 2,000 products', unit: 'ms', target: 50 },
  tiles: { label: 'Tiles mounted with 2,000 products', unit: '', target: 80 },
  typingTask: { label: 'Longest task, typing an address', unit: 'ms', target: 50 },
  heapGrowth: { label: 'Heap growth over 50 openings of a product', unit: '%', target: 10 },
  dataGrowth: { label: '  the same without compiled code', unit: '%' },
} satisfies Record<string, Figure>;

export type Readings = Partial<Record<keyof typeof figures, number>>;
