/*
 * Pins a favourite button to the top right corner of its parent, above its siblings, or draws
 * nothing when there is neither a handler nor a custom renderer.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, TouchableOpacity } from 'react-native';
import { kitImages } from '@/qvcomponents/kitImages';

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
  // Wins over the built-in button even without `onFavButtonPress`. It gets no arguments and no
  // positioning, so the renderer must bring its own.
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
