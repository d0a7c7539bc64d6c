import type { Frame, Point, ScaleLimits, Zoom } from './types';

export const NO_ZOOM: Zoom = { scale: 1, x: 0, y: 0 };

function within(value: number, min: number, max: number): number {
  'worklet';
  return Math.min(max, Math.max(min, value));
}

/** Moves the content, but never so far that the frame shows what lies beyond it. */
export function panBy({ scale, x, y }: Zoom, by: Point, frame: Frame): Zoom {
  'worklet';
  const slack = Math.max(0, scale - 1) / 2;
  return {
    scale,
    x: within(x + by.x, -frame.width * slack, frame.width * slack),
    y: within(y + by.y, -frame.height * slack, frame.height * slack),
  };
}

/** Scales the content so that what lies under `focus`, a point of the frame, stays there. */
export function scaleBy(zoom: Zoom, factor: number, focus: Point, frame: Frame, limits: ScaleLimits): Zoom {
  'worklet';
  const scale = within(zoom.scale * factor, limits.min, limits.max);
  const drift = 1 - scale / zoom.scale;
  const by = {
    x: (focus.x - frame.width / 2 - zoom.x) * drift,
    y: (focus.y - frame.height / 2 - zoom.y) * drift,
  };
  return panBy({ ...zoom, scale }, by, frame);
}

/** A double tap enlarges fully, or goes back to the whole picture. */
export function toggleZoom(zoom: Zoom, focus: Point, frame: Frame, limits: ScaleLimits): Zoom {
  'worklet';
  return scaleBy(zoom, zoom.scale > limits.min ? 0 : limits.max / zoom.scale, focus, frame, limits);
}
