import type { PropsWithChildren, Ref } from 'react';
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import type { CarouselOptions } from '@/features/engagement/carousels/types';
import { CarouselProvider } from './CarouselContext';
import { Header } from './Header';

interface Props extends Pick<ViewProps, 'onLayout'> {
  ref?: Ref<View>;
  /** Names the kind of carousel. */
  testID: string;
  currentItem: number;
  totalItems: number;
  options: Pick<CarouselOptions, 'showHeader' | 'headerValue' | 'headerColor' | 'pageIndicator'>;
  style: StyleProp<ViewStyle>;
}

/** What every carousel has: its header when asked for, and its position for all that it holds. */
export function CarouselFrame({
  ref,
  onLayout,
  testID,
  options,
  style,
  children,
  ...position
}: PropsWithChildren<Props>) {
  return (
    <CarouselProvider {...position} headerColor={options.headerColor}>
      <View ref={ref} onLayout={onLayout} testID={testID} style={style}>
        {options.showHeader ? (
          <Header headerValue={options.headerValue} pageIndicator={options.pageIndicator} />
        ) : null}
        {children}
      </View>
    </CarouselProvider>
  );
}
