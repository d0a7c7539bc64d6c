/*
 * Lays editorial blocks over a picture or video, and reads the first words out of such an overlay.
 * The overlay's options place a layer that fills the host, while the host's insets, its remaining
 * width and a limit on font growth go down to the blocks as overrides. The blocks then sit in a
 * box of their own, or directly in the layer when a box would have nothing to do.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { TextOverlay } from '@/commerce/records/engagement';
import { renderBlocks } from '@/features/engagement/renderer/Block';
import { maxGrowth } from '@/platform/text/maxGrowth';
import {
  combinedInsets,
  horizontalMarginPadding,
  mapAlignment,
  mapVerticalAlignment,
  type Surroundings,
} from './layout';

interface OverlayBoxProps {
  textOverlay?: TextOverlay;
  /** The picture's or video's own fields. */
  host: Surroundings;
  /** The texts are as wide as the overlay, and not as their words. */
  fullWidth?: boolean;
  innerStyle?: StyleProp<ViewStyle>;
}

/** The blocks laid over a picture or a video. Presses beside them pass through. */
export function OverlayBox({ textOverlay, host, fullWidth, innerStyle }: OverlayBoxProps) {
  if (!textOverlay?.enabled || !textOverlay.items?.length) return null;
  const {
    verticalAlignment,
    horizontalAlignment,
    verticalDistanceFromEdge: distance,
    horizontalLeftDistanceFromEdge: marginLeft,
    horizontalRightDistanceFromEdge: marginRight,
    backgroundColor,
    padding,
  } = textOverlay.options ?? {};

  // The distance counts from the edge the blocks lean on: 20 with 'bottom' becomes marginBottom
  // 20, and with any other alignment, or none, marginTop 20.
  const placement: ViewStyle = {
    justifyContent: mapVerticalAlignment(verticalAlignment),
    alignItems: mapAlignment(horizontalAlignment),
    marginLeft,
    marginRight,
    ...(verticalAlignment === 'bottom' ? { marginBottom: distance } : { marginTop: distance }),
  };
  // A host width that is missing or 0 adds no `parentWidth` key at all.
  const overrides = {
    cardContainerStyle: combinedInsets(host),
    maxFontSizeMultiplier: maxGrowth.picture,
    ...(host.parentWidth && {
      parentWidth: host.parentWidth - horizontalMarginPadding(host.containerStyle, placement),
    }),
  };

  const blocks = renderBlocks(textOverlay.items, { overrides });
  // Without a box the blocks are the layer's own children, and `stretching`, last in the style
  // list, overrides the placement's alignItems to give them its full width.
  const needsBox = !fullWidth || Boolean(backgroundColor || padding || innerStyle);

  return (
    <View style={[StyleSheet.absoluteFill, styles.passThrough, placement, !needsBox && styles.stretching]}>
      {needsBox ? (
        <View style={[{ backgroundColor, padding }, fullWidth && styles.fullWidth, innerStyle]}>
          {blocks}
        </View>
      ) : (
        blocks
      )}
    </View>
  );
}

/** The words of an overlay's first text block. */
export const overlayText = (textOverlay?: TextOverlay): string | undefined =>
  textOverlay?.items?.find((item) => item?.private_type === 'Text' && item.text)?.text;

const styles = StyleSheet.create({
  passThrough: { pointerEvents: 'box-none' },
  stretching: { alignItems: 'stretch' },
  fullWidth: { width: '100%' },
});
