import { minBy } from 'es-toolkit/array/minBy';
import { type Ref, useCallback, useImperativeHandle, useRef } from 'react';
import { Animated, type ScrollView, type ScrollViewProps, type View } from 'react-native';
import { RevealContext } from './reveal';

/** Room for a form's own error line, which stands above its first field. */
const TOP_MARGIN = 56;

/** Phones and browsers both have this method, which React Native's types leave out. */
type Scroller = ScrollView & { getInnerViewRef?(): View | null };

interface FormScrollViewProps extends ScrollViewProps {
  ref?: Ref<ScrollView | null>;
  /** How much of the top lies under a floating bar. */
  coveredTop?: number;
}

const measure = (view: Pick<View, 'measureInWindow'>) =>
  new Promise<{ top: number; bottom: number }>((resolve) =>
    view.measureInWindow((_x, top, _width, height) => resolve({ top, bottom: top + height })),
  );

async function scrollToFirst(scroller: Scroller | null, views: View[], coveredTop: number) {
  const frameView = scroller?.getNativeScrollRef();
  const contentView = scroller?.getInnerViewRef?.();
  if (!frameView || !contentView) return;

  const [frame, content, ...boxes] = await Promise.all([
    measure(frameView),
    measure(contentView),
    ...views.map(measure),
  ]);
  const first = minBy(boxes, ({ top }) => top);
  if (!first || (first.top >= frame.top + coveredTop && first.bottom <= frame.bottom)) return;
  scroller?.scrollTo({ y: Math.max(0, first.top - content.top - coveredTop - TOP_MARGIN) });
}

/** A scroll view that brings the first error of a form inside it into view. */
export function FormScrollView({ ref, coveredTop = 0, ...props }: FormScrollViewProps) {
  const scroller = useRef<Scroller>(null);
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
      <Animated.ScrollView ref={scroller} {...props} />
    </RevealContext>
  );
}
