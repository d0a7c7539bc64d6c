/*
 * Zooms the children in the browser by pointers, double clicks and the wheel. The listeners work
 * out the next zoom and hand it to show, which stores it and writes it straight into the elements'
 * styles, so no render is involved. The component supplies the two elements and stops the
 * listeners when it unmounts or its limits change.
 */
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { Point, ScaleLimits, Zoom, ZoomViewProps } from './types';
import { NO_ZOOM, panBy, scaleBy, toggleZoom } from './zoomGeometry';

const FILL = { position: 'absolute', inset: 0, overflow: 'hidden', userSelect: 'none' } as const;
const distance = (a: Point, b: Point) => Math.hypot(a.x - b.x, a.y - b.y);

/** Zooms `content` by two fingers, a double click or the wheel. Gives the function that stops it. */
function watchZoomGestures(frame: HTMLElement, content: HTMLElement, limits: ScaleLimits): () => void {
  const listening = new AbortController();
  const pointers = new Map<number, Point>();
  let zoom = NO_ZOOM;

  const isEnlarged = () => zoom.scale > limits.min;
  const box = () => frame.getBoundingClientRect();
  const pointOf = ({ clientX, clientY }: MouseEvent) => ({ x: clientX - box().left, y: clientY - box().top });
  // All listeners share one signal, so a single abort removes them. They are not passive, as the
  // wheel listener must be able to prevent scrolling.
  const on = <Name extends keyof HTMLElementEventMap>(
    name: Name,
    listener: (event: HTMLElementEventMap[Name]) => void,
  ) => frame.addEventListener(name, listener, { signal: listening.signal, passive: false });

  const show = (next: Zoom, milliseconds = 0) => {
    zoom = next;
    content.style.transition = `transform ${milliseconds}ms ease-out`;
    content.style.transform = `translate(${zoom.x}px, ${zoom.y}px) scale(${zoom.scale})`;
    // At rest the browser still handles sideways swipes. Once enlarged, it leaves every touch
    // movement to the listeners here.
    frame.style.touchAction = isEnlarged() ? 'none' : 'pan-x';
    frame.style.cursor = isEnlarged() ? 'grab' : 'zoom-in';
  };

  on('pointerdown', (event) => {
    pointers.set(event.pointerId, pointOf(event));
    // Keeps the drag from the pager around the picture.
    if (isEnlarged()) event.stopPropagation();
  });
  on('pointermove', (event) => {
    const from = pointers.get(event.pointerId);
    if (!from) return;
    const to = pointOf(event);
    // Found by identity, so this has to come before the map gets the new point, or the finger
    // would find itself.
    const other = [...pointers.values()].find((point) => point !== from);
    pointers.set(event.pointerId, to);
    // Fingers that go from 100 to 120 pixels apart scale by 1.2 about the one that rests. The
    // lower bound of 1 avoids a division by zero when they meet.
    if (other)
      show(scaleBy(zoom, distance(to, other) / Math.max(1, distance(from, other)), other, box(), limits));
    else show(panBy(zoom, { x: to.x - from.x, y: to.y - from.y }, box()));
  });
  // A pointer released outside the frame may send no pointerup here. Left in the map, it would
  // count as a second finger in the next drag.
  for (const name of ['pointerup', 'pointercancel', 'pointerleave'] as const) {
    on(name, ({ pointerId }) => pointers.delete(pointerId));
  }
  on('dragstart', (event) => event.preventDefault());
  on('dblclick', (event) => show(toggleZoom(zoom, pointOf(event), box(), limits), 250));
  on('wheel', (event) => {
    // A mostly sideways movement keeps its usual effect.
    if (Math.abs(event.deltaX) > Math.abs(event.deltaY)) return;
    event.preventDefault();
    // The exponential makes opposite turns cancel out: a deltaY of -100 scales by about 1.65, and
    // 100 by about 0.61.
    show(scaleBy(zoom, Math.exp(-event.deltaY / 200), pointOf(event), box(), limits));
  });

  show(zoom);
  return () => listening.abort();
}

export function ZoomView({ scaleLimits, style, children }: ZoomViewProps) {
  const frame = useRef<HTMLDivElement>(null);
  const content = useRef<HTMLDivElement>(null);

  // The limits are compared by identity, so a new object on each render would restart the watching
  // and reset the zoom.
  useEffect(() => {
    if (frame.current && content.current)
      return watchZoomGestures(frame.current, content.current, scaleLimits);
  }, [scaleLimits]);

  // Focusable, so that the arrow keys can move the pager around it.
  return (
    <View tabIndex={0} style={style}>
      <div ref={frame} style={FILL}>
        <div ref={content} style={{ ...FILL, pointerEvents: 'none' }}>
          {children}
        </div>
      </div>
    </View>
  );
}
