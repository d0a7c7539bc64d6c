import type { StyleProp, ViewStyle } from 'react-native';
import type { CarouselOptions } from '@/features/engagement/carousels/types';
import type { IndicatorProps } from './types';

/** The indicator's look under cards of this width: small cards get a track as wide as they are. */
export function indicatorLook(
  { smallStacked, customStyle }: CarouselOptions,
  cardWidth: number,
  marginTop: number,
): IndicatorProps {
  const fitted: StyleProp<ViewStyle> = smallStacked && { width: cardWidth + 10, marginTop, marginBottom: 10 };
  return { style: [fitted, customStyle?.bar], knobStyle: customStyle?.knob };
}
