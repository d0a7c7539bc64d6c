import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import { Button, type ButtonProps } from '@/qvcomponents/Button/Button';
import { kitImages } from '@/qvcomponents/kitImages';
import type { SwatchItem } from '@/qvcomponents/Swatches/Swatch';
import { Swatches, type SwatchesProps } from '@/qvcomponents/Swatches/Swatches';

export interface ProductItemSwatchesProps {
  swatchItems?: SwatchItem[];
  swatchStyle?: StyleProp<ViewStyle>;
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

interface ProductItemFavoriteButtonProps {
  onFavButtonPress?: () => void;
  favButtonImage?: ImageSourcePropType;
  renderFavButton?: () => ReactNode;
}

export function ProductItemFavoriteButton({
  onFavButtonPress,
  favButtonImage = kitImages.heart,
  renderFavButton,
}: ProductItemFavoriteButtonProps) {
  if (renderFavButton) return renderFavButton();
  if (!onFavButtonPress) return null;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label="Toggle Favorite"
      onPress={onFavButtonPress}
      style={styles.favorite}
    >
      <Image source={favButtonImage} resizeMode="contain" style={styles.favoriteImage} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  favorite: { position: 'absolute', top: 5, right: 5, zIndex: 1 },
  favoriteImage: { width: 30, height: 30 },
});
