/*
 * Lets a downward mouse drag at the top of a scroll view call `onRefresh`. The drag sets `pull`,
 * which gives the indicator its height and opacity until the mouse is let go; from then on
 * `refreshing` decides whether it stays.
 */
import { cloneElement, isValidElement, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, type RefreshControlProps, StyleSheet, View, type ViewProps } from 'react-native';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { watchMouseDrag } from './browser/watchMouseDrag';

const TRIGGER_HEIGHT = 56;
/**
 * A drag of 112 pixels pulls 56, just enough to refresh.
 */
const RESISTANCE = 0.5;

/** The scroll view puts itself inside this control, and hands over its style. */
export function RefreshControl({
  refreshing,
  onRefresh,
  enabled = true,
  tintColor = 'gray',
  style,
  children,
}: RefreshControlProps) {
  const container = useRef<View>(null);
  const [pull, setPull] = useState(0);

  const canPull = useEffectEvent(() => enabled && !refreshing);
  const refresh = useEffectEvent(() => onRefresh?.());

  useEffect(() => {
    const node: unknown = container.current;
    if (!(node instanceof HTMLElement)) return;
    const mounted = new AbortController();
    // The effect runs once, so its callbacks would see `pull` as it was at first. This variable
    // carries the height from `onMove` to `onEnd`.
    let height = 0;

    watchMouseDrag(
      node,
      {
        axis: 'y',
        // The scroll view is the last child, as the indicator stands before it when shown.
        // Returning false leaves the drag to others, such as an upward one.
        onStart: (distance) => distance > 0 && canPull() && node.lastElementChild?.scrollTop === 0,
        onMove(distance) {
          height = Math.max(0, distance * RESISTANCE);
          setPull(height);
        },
        onEnd() {
          setPull(0);
          if (height >= TRIGGER_HEIGHT) refresh();
        },
      },
      mounted.signal,
    );
    return () => mounted.abort();
  }, []);

  const height = refreshing ? TRIGGER_HEIGHT : pull;
  return (
    <View ref={container} style={style}>
      {height > 0 && (
        <ActivityIndicator
          aria-label="Refreshing"
          animating={refreshing}
          hidesWhenStopped={false}
          color={tintColor}
          style={{ height, opacity: height / TRIGGER_HEIGHT }}
        />
      )}
      {isValidElement<ViewProps>(children) &&
        cloneElement(children, { style: [children.props.style, styles.scroller] })}
    </View>
  );
}

// Margins and paddings are already on the container.
const styles = StyleSheet.create({ scroller: { flex: 1, margin: 0, padding: 0 } });
