export const SCENE_KEYS = ['overview', 'culture', 'sport', 'style', 'travel'] as const;

export type SceneKey = (typeof SCENE_KEYS)[number];

/** The logo's height, and so how far a list scrolls before the tabs have reached the top. */
export const headerOffset = 95;

/** Where another list must stand to leave the header as the current one has it. */
export function syncScrollOffset(currentOffset: number, ownOffset: number): number {
  return currentOffset < headerOffset ? Math.max(0, currentOffset) : Math.max(ownOffset, headerOffset);
}
