/*
 * Holds the card's two interactive parts, the swatches and the button. Each gives way entirely to
 * the caller's render function, and otherwise draws nothing until its data is there.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Button, type ButtonProps } from '@/qvcomponents/Button/Button';
import type { SwatchItem } from '@/qvcomponents/Swatches/Swatch';
import { Swatches, type SwatchesProps } from '@/qvcomponents/Swatches/Swatches';

export interface ProductItemSwatchesProps {
  swatchItems?: SwatchItem[];
  swatchStyle?: StyleProp<ViewStyle>;
  /**
   * Spread last, so an `items` or `style` in here replaces the one from the props above.
   */
  swatchesProps?: Partial<SwatchesProps>;
  renderSwatches?: () => ReactNode;
}

export function ProductItemSwatches({
  swatchItems,
  swatchStyle,
  swatchesProps,
  renderSwatches,
}: ProductItemSwatchesProps) {
  if (renderSwatches) return renderSwatches();
  return swatchItems ? <Swatches items={swatchItems} style={swatchStyle} {...swatchesProps} /> : null;
}

export interface ProductItemButtonProps {
  buttonText?: string;
  onButtonPress?: () => void;
  buttonStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
  buttonProps?: ButtonProps;
  renderButton?: () => ReactNode;
}

export function ProductItemButton({ buttonText, onButtonPress, ...props }: ProductItemButtonProps) {
  if (props.renderButton) return props.renderButton();
  // Checked before buttonProps is looked at: a title or onPress given only there does not bring
  // the button up. Once it is drawn, buttonProps wins over the settings before it.
  if (!buttonText || !onButtonPress) return null;
  return (
    <Button
      full
      title={buttonText}
      onPress={onButtonPress}
      style={props.buttonStyle}
      titleStyle={props.buttonTextStyle}
      {...props.buttonProps}
    />
  );
}
