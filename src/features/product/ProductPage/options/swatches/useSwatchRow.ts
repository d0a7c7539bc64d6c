import { useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import type { ProductOptionValue } from '@/commerce/records/product';
import type { OnPressSwatch } from './types';

export interface SwatchRowProps {
  data: ProductOptionValue[];
  selectedColor?: string;
  swatchesGroupId: string;
  onPressSwatch: OnPressSwatch;
}

interface Measures {
  /** Of a swatch, which has `margin` on each side. */
  size: number;
  margin: number;
  /** At each end of the row. */
  padding: number;
}

/** The props of a row that scrolls only when its swatches do not fit, and then brings the chosen one into view. */
export function useSwatchRow({ data, selectedColor }: SwatchRowProps, { size, margin, padding }: Measures) {
  const ref = useRef<ScrollView>(null);
  const [rowWidth, setRowWidth] = useState(0);
  const overflows = rowWidth > 0 && 2 * padding + (size + 2 * margin) * data.length > rowWidth;
  const selectedIndex = data.findIndex(({ value }) => value === selectedColor);

  useEffect(() => {
    if (overflows) ref.current?.scrollTo({ x: size * Math.max(0, selectedIndex), animated: true });
  }, [overflows, selectedIndex, size]);

  return {
    ref,
    horizontal: true,
    scrollEnabled: overflows,
    showsHorizontalScrollIndicator: false,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setRowWidth(nativeEvent.layout.width),
  };
}
