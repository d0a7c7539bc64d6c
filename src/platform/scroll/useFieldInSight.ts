import { type RefObject, useEffect, useState } from 'react';
import {
  type BlurEvent,
  type FocusEvent,
  Keyboard,
  type ScrollView,
  type ScrollViewProps,
  TextInput,
} from 'react-native';
import { os } from '@/platform/device/device';
import { useLatest } from '@/platform/utils/useLatest';
import { measureWithin } from './measureWithin';
import type { Covers } from './types';

/** Android first scrolls by itself, and before it has laid out what the same frame brings. */
const UNTIL_SETTLED_MS = 80;

/** Room for a counter above the field. */
const TOP_MARGIN = 20;

type Props = ScrollViewProps & Covers;

/**
 * Both systems scroll the field with the focus just into sight, where a bar can lie over it, and what follows it stays under
 * the keyboard: suggestions, rules, errors. So a field in the lower half goes to the top.
 */
async function showField(scroller: ScrollView | null, props: Props) {
  const field = TextInput.State.currentlyFocusedInput();
  const places = field && (await measureWithin(scroller, [field]));
  const [box] = places?.boxes ?? [];
  if (!places || !box) return;

  const { frame, content } = places;
  const { coveredTop = 0, coveredBottom = 0, automaticallyAdjustKeyboardInsets } = props;
  // On an iPhone, a page can run on under the keyboard. Android's ends above it.
  const keyboardTop = (os === 'ios' && Keyboard.metrics()?.screenY) || Number.POSITIVE_INFINITY;
  const bottom = Math.min(frame.bottom, keyboardTop);
  const top = frame.top + coveredTop;
  const foot = bottom - coveredBottom;
  if (box.top >= top && box.bottom <= (top + foot) / 2) return;

  const room = foot - top - (box.bottom - box.top);
  // Where large text leaves too little, the field's foot has what is typed.
  const margin = room < 0 ? room : Math.min(room / 4, TOP_MARGIN);
  const reach = (automaticallyAdjustKeyboardInsets ? bottom : frame.bottom) - frame.top;
  const end = content.bottom - content.top - reach;
  const y = Math.min(box.top - content.top - coveredTop - margin, end);
  scroller?.scrollTo({ y: Math.max(0, y) });
}

/** Calls back once the keyboard has opened, and once more only after it was closed: Android tells of its emojis, too. */
function whenKeyboardIsUp(show: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const showSoon = () => {
    timer ??= setTimeout(show, UNTIL_SETTLED_MS);
  };
  const reset = () => {
    clearTimeout(timer);
    timer = undefined;
  };
  const shown = Keyboard.addListener('keyboardDidShow', showSoon);
  const hidden = Keyboard.addListener('keyboardDidHide', reset);
  if (Keyboard.isVisible()) showSoon();
  return () => {
    reset();
    shown.remove();
    hidden.remove();
  };
}

let claimed: unknown;

/** The event passes on to every view around the field, also to the page that a modal lies over. */
export function claimFocus({ nativeEvent }: FocusEvent): boolean {
  const isFirst = claimed !== nativeEvent;
  claimed = nativeEvent;
  return isFirst;
}

/** Keeps the field that somebody types into, and what follows it, above the keyboard. The props are a scroll view's. */
export function useFieldInSight(scroller: RefObject<ScrollView | null>, props: Props) {
  const latest = useLatest(props);
  const [{ stop, ...listeners }] = useState(() => {
    let stop: (() => void) | undefined;
    return {
      stop: () => stop?.(),
      onFocus(event: FocusEvent) {
        latest.current.onFocus?.(event);
        stop?.();
        if (claimFocus(event))
          stop = whenKeyboardIsUp(() => void showField(scroller.current, latest.current));
      },
      onBlur(event: BlurEvent) {
        latest.current.onBlur?.(event);
        stop?.();
      },
    };
  });
  useEffect(() => stop, [stop]);
  return listeners;
}
