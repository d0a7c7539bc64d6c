import { type Caption, cover, overlay } from '@/sandbox/engagement/blocks';

/** A picture with words on it, `lift` above its foot, to be sized by its carousel and read out by its title. */
export function slide(uri: string, caption: Caption, lift?: number) {
  const textOverlay = overlay(caption);
  if (lift) textOverlay.options.verticalDistanceFromEdge = lift;
  return { ...cover(uri, 0.76, caption), textOverlay, accessibilityLabel: caption.title };
}
