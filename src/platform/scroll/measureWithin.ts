import type { ScrollView, View } from 'react-native';

/** Phones and browsers both have this method, which React Native's types leave out. */
type Scroller = ScrollView & { getInnerViewRef?(): View | null };

type Measurable = Pick<View, 'measureInWindow'>;

const measure = (view: Measurable) =>
  new Promise<{ top: number; bottom: number }>((resolve) =>
    view.measureInWindow((_x, top, _width, height) => resolve({ top, bottom: top + height })),
  );

/** Where a scroll view, its content and some views in it stand in the window. */
export async function measureWithin(scroller: Scroller | null, views: Measurable[]) {
  const frameView = scroller?.getNativeScrollRef();
  const contentView = scroller?.getInnerViewRef?.();
  if (!frameView || !contentView) return undefined;
  const [frame, content, boxes] = await Promise.all([
    measure(frameView),
    measure(contentView),
    Promise.all(views.map(measure)),
  ]);
  return { frame, content, boxes };
}
