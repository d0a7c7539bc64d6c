import { minBy } from 'es-toolkit/array/minBy';
import { clamp } from 'es-toolkit/math/clamp';
import { type Ref, useCallback, useImperativeHandle, useRef } from 'react';
import { Animated, type ScrollView, type ScrollViewProps, type View } from 'react-native';
import { measureWithin } from '@/platform/scroll/measureWithin';
import type { Covers } from '@/platform/scroll/types';
import { useFieldInSight } from '@/platform/scroll/useFieldInSight';
import { RevealContext } from './reveal';

/** Room for a form's own error line, which stands above its first field. Above a keyboard there may be less. */
const TOP_MARGIN = 56;

interface FormScrollViewProps extends ScrollViewProps, Covers {
  ref?: Ref<ScrollView | null>;
}

async function scrollToFirst(scroller: ScrollView | null, views: View[], coveredTop: number) {
  const places = await measureWithin(scroller, views);
  const first = minBy(places?.boxes ?? [], ({ top }) => top);
  if (!places || !first) return;
  const { frame, content } = places;
  const top = frame.top + coveredTop;
  if (first.top >= top && first.bottom <= frame.bottom) return;
  const margin = clamp(frame.bottom - top - (first.bottom - first.top), 0, TOP_MARGIN);
  scroller?.scrollTo({ y: Math.max(0, first.top - content.top - coveredTop - margin) });
}

/** A scroll view that brings the first error of a form inside it into view. Its buttons also work while the keyboard is open. */
export function FormScrollView({ ref, ...props }: FormScrollViewProps) {
  const { coveredTop = 0 } = props;
  const scroller = useRef<ScrollView>(null);
  const waiting = useRef<View[]>([]);
  useImperativeHandle<ScrollView | null, ScrollView | null>(ref, () => scroller.current, []);

  const reveal = useCallback(
    (view: View | null) => {
      // The fields that are wrong all ask in one pass of effects.
      if (view && waiting.current.push(view) === 1) {
        void Promise.resolve().then(() =>
          scrollToFirst(scroller.current, waiting.current.splice(0), coveredTop),
        );
      }
    },
    [coveredTop],
  );

  return (
    <RevealContext value={reveal}>
      <Animated.ScrollView
        keyboardShouldPersistTaps="handled"
        {...props}
        {...useFieldInSight(scroller, props)}
        ref={scroller}
      />
    </RevealContext>
  );
}
