/*
 * Draws placeholder blocks laid out like a bag line, using `ProductContentLoader`. The blocks are
 * fixed and worked out once, when the module loads; the props affect only the surface and its
 * colours. It shares the container style of the real line, so that both are framed alike.
 */
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ProductContentLoader, type Shape } from '@/qvcomponents/ProductContentLoader';
import { VariantCartItemStyles } from './VariantCartItemStyles';

/**
 * Ends at 159 + 162 = 321, inside the default width of 350.
 */
const rightColumn = { left: 159, width: 162 };

/**
 * The lowest block is the wishlist button, which ends at 197 + 31 = 228. The default height of 232
 * just holds it, so moving a block down may need a larger height.
 */
const BLOCKS = {
  title: { left: 0, top: 0, width: 290, height: 23 },
  picture: { left: 0, top: 35, width: 132, height: 155 },
  wishlistButton: { left: 0, top: 197, width: 138, height: 31, borderRadius: 19 },
  price: { ...rightColumn, top: 41, height: 22 },
  sku: { ...rightColumn, top: 72, height: 12 },
  firstOption: { ...rightColumn, top: 93, height: 14 },
  secondOption: { ...rightColumn, top: 116, height: 14 },
  stepper: { ...rightColumn, top: 168, height: 45 },
};

/**
 * The block is spread last, so the wishlist button keeps its radius of 19 and the others get 4.
 */
const SHAPES: Shape[] = Object.values(BLOCKS).map((block) => ({ borderRadius: 4, ...block }));

interface CartItemGhostProps {
  /** The size of the surface. The blocks on it keep theirs. */
  width?: number;
  /**
   * Does not scale the blocks.
   */
  height?: number;
  contentBackgroundColor?: string;
  contentForegroundColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** Stands in for a `VariantCartItem` while the bag loads. */
export const CartItemGhost = memo(function CartItemGhost({
  width = 350,
  height = 232,
  contentBackgroundColor = '#EFEFEF',
  contentForegroundColor = '#F9F9F9',
  style,
}: CartItemGhostProps) {
  return (
    <ProductContentLoader
      shapes={SHAPES}
      contentHeight={height}
      backgroundColor={contentBackgroundColor}
      foregroundColor={contentForegroundColor}
      style={[VariantCartItemStyles.container, { width, overflow: 'hidden' }, style]}
    />
  );
});
