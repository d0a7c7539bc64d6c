const SLOT_COUNT = 8;

/** Each slot's offset, as shares of the carousel's width and height, and its scale. */
const SLOTS = [
  [0.248, 0.484, 1],
  [0.002, 0.304, 1.225],
  [-0.055, -0.064, 0.441],
  [0.222, -0.055, 0.794],
  [0.501, -0.045, 0.667],
  [0.805, -0.127, 0.431],
  [0.721, 0.228, 1.147],
  [0.585, 0.46, 0.814],
] as const;

/** A row for each frame, a column for each item. */
const DRAWING_ORDER = [
  [10, 8, 6, 4, 4, 4, 4, 12],
  [8, 6, 4, 4, 4, 4, 12, 10],
  [6, 4, 4, 4, 4, 12, 10, 8],
  [4, 4, 4, 4, 12, 10, 8, 6],
  [4, 8, 10, 12, 10, 8, 6, 4],
  [8, 10, 12, 10, 8, 6, 4, 4],
  [10, 12, 10, 8, 6, 4, 4, 4],
  [12, 10, 8, 6, 4, 4, 4, 4],
];

// Slots, items and frames are counted from 1.

export const calculateBaseItemWidth = (width: number) => Math.round(width * 0.272);

export const calculateCarouselHeight = (width: number) => Math.ceil(width * 0.66);

/** The slot or frame after the given one. */
export const calculateFrameIndex = (number: number) => (number % SLOT_COUNT) + 1;

export function getItemPositionHelper(slot: number, height: number, width: number) {
  const [x, y] = SLOTS[slot - 1] ?? [0, 0];
  return { x: Math.round(x * width), y: Math.round(y * height) };
}

export const getItemScaleHelper = (slot: number): number => SLOTS[slot - 1]?.[2] ?? 1;

export const getItemZIndexHelper = (item: number, frame: number) => DRAWING_ORDER[frame - 1]?.[item - 1] ?? 4;
