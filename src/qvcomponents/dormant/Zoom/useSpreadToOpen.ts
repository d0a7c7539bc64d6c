/*
 * Watches for two fingers on a view and calls back as soon as they have moved far enough apart.
 * The responder is made once and reaches the newest callback through `useLatest`.
 */
import { useState } from 'react';
import { type GestureResponderEvent, PanResponder } from 'react-native';
import { useLatest } from '@/platform/utils/useLatest';
import { spreadOf } from './geometry';

const OPENING_SPREAD = 5;

/**
 * A single finger is not claimed, which leaves it to the carousel for scrolling.
 */
const hasTwoFingers = (event: GestureResponderEvent) => spreadOf(event) !== undefined;

/** Handlers for a view on which two fingers that move apart open the zoom, once in a gesture. */
export function useSpreadToOpen(openZoom: () => void) {
  const open = useLatest(openZoom);

  const [responder] = useState(() => {
    let firstSpread: number | undefined;
    let hasOpened = false;

    return PanResponder.create({
      onStartShouldSetPanResponder: hasTwoFingers,
      onMoveShouldSetPanResponder: hasTwoFingers,
      onPanResponderTerminationRequest: () => false,
      onShouldBlockNativeResponder: () => true,
      onPanResponderGrant() {
        firstSpread = undefined;
        hasOpened = false;
      },
      onPanResponderMove(event) {
        const spread = spreadOf(event);
        if (spread === undefined || hasOpened) return;
        // The first distance measured is the base: from 50, a spread of 55 does nothing and 55.5
        // opens.
        firstSpread ??= spread;
        hasOpened = spread - firstSpread > OPENING_SPREAD;
        if (hasOpened) open.current();
      },
    });
  });

  return responder.panHandlers;
}
