import { type Ref, useImperativeHandle, useRef } from 'react';
import { ScrollView as NativeScrollView, type ScrollViewProps } from 'react-native';
import { os } from '@/platform/device/device';
import type { Covers } from './types';
import { useFieldInSight } from './useFieldInSight';

type Props = ScrollViewProps & Covers & { ref?: Ref<NativeScrollView | null> };

/** Android pulls back what scrolls up and down when its content gets shorter, but would leave a row blank until a touch. */
function AndroidRow({ ref, onScroll, onContentSizeChange, ...props }: Props) {
  const row = useRef<NativeScrollView>(null);
  useImperativeHandle<NativeScrollView | null, NativeScrollView | null>(ref, () => row.current, []);
  const shownWidth = useRef(0);

  return (
    <NativeScrollView
      {...props}
      ref={row}
      onScroll={(event) => {
        const { contentOffset, layoutMeasurement } = event.nativeEvent;
        shownWidth.current = contentOffset.x > 0 ? contentOffset.x + layoutMeasurement.width : 0;
        onScroll?.(event);
      }}
      onContentSizeChange={(width, height) => {
        // Half a pixel may have been rounded away.
        if (shownWidth.current > width + 1) row.current?.scrollToEnd({ animated: false });
        onContentSizeChange?.(width, height);
      }}
    />
  );
}

function Column({ ref, ...props }: Props) {
  const column = useRef<NativeScrollView>(null);
  useImperativeHandle<NativeScrollView | null, NativeScrollView | null>(ref, () => column.current, []);
  return <NativeScrollView {...props} {...useFieldInSight(column, props)} ref={column} />;
}

const Row = os === 'android' ? AndroidRow : NativeScrollView;

/** On an iPhone, a tap on the status bar scrolls to the top only where a single view in sight would follow it. */
export const ScrollView = (props: Props) =>
  props.horizontal ? <Row scrollsToTop={false} {...props} /> : <Column {...props} />;
