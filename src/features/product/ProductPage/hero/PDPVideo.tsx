/*
 * Lays a video and a close button over the page. It holds no state of its own: the close button
 * and the back key both call the same handler, and the parent must then remove the component.
 */
import { StyleSheet, View } from 'react-native';
import type { ProductImage } from '@/commerce/records/product';
import { CloseIconButton } from '@/components/IconButton/CloseIconButton';
import { DEFAULT_CUSTOM_TOP_BAR_HEIGHT, HIT_SLOP } from '@/foundation/constants/layout';
import { useBackKey } from '@/foundation/hooks/useBackKey';
import { useTopBarHeight } from '@/foundation/hooks/useTopBarHeight';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { Video } from '@/platform/video/Video';

interface Props {
  videoItem: Pick<ProductImage, 'uri'>;
  handleStopVideo: () => void;
}

/** Plays a product video over the whole page. */
export function PDPVideo({ videoItem, handleStopVideo }: Props) {
  // Keeps the close button 15 below the combined height of the bars.
  const top = useTopBarHeight() + DEFAULT_CUSTOM_TOP_BAR_HEIGHT + 15;
  useBackKey(handleStopVideo);
  // The overlay fills its parent, so it needs a parent that spans the page. The press handler is
  // wrapped to keep the press event from being passed on.
  return (
    <View style={[StyleSheet.absoluteFill, styles.overlay]}>
      <Video source={videoItem.uri} style={styles.video} />
      <CloseIconButton
        label={string(keys.accessibilityLabels.collapseProductVideo)}
        hitSlop={HIT_SLOP}
        style={[styles.close, { top }]}
        onPress={() => handleStopVideo()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // Above the footer bar, below the top bar.
  overlay: { zIndex: 10, backgroundColor: palette.systemBackgroundPrimary },
  video: { width: '100%', height: '100%' },
  close: { position: 'absolute', right: 20 },
});
