/*
 * Shows the hero's pictures in a full-screen modal with a horizontal carousel of zoomable pages.
 * The caller sets their order and mounts the modal to open it; closing only calls back, so the
 * caller has to unmount it.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { CloseIconButton } from '@/components/IconButton/CloseIconButton';
import { HIT_SLOP, SCREEN_HEIGHT, SCREEN_WIDTH } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { isIos } from '@/foundation/utils/os';
import { Modal } from '@/platform/modal/Modal';
import { getRootInsets } from '@/platform/safeArea/safeArea';
import { ZoomRoot } from '@/platform/zoom/ZoomRoot';
import { MultiCarousel } from '@/qvcomponents/MultiCarousel/MultiCarousel';
import { getZoomUri } from './heroMedia';
import { segmentStyles } from './segmentStyles';
import { ZoomImage } from './ZoomImage';

interface Props {
  imageSet: string[];
  /**
   * Hides the button only; the modal's own close request, such as Android's back key, still works.
   */
  hideClose?: boolean;
  dotStyle?: StyleProp<ViewStyle>;
  dotActiveStyle?: StyleProp<ViewStyle>;
  onImageShown: (uri?: string) => void;
  onClose: () => void;
}

/** The hero's pictures at full screen. */
export function ZoomModal({ imageSet, hideClose, dotStyle, dotActiveStyle, onImageShown, onClose }: Props) {
  const insets = getRootInsets();
  // Android keeps the whole modal clear of its bars.
  const top = isIos ? insets.top : 0;
  // With a screen height of 844 and insets of 47 and 34, a page is 763 high. On iOS it also starts
  // 47 down, so it ends 34 above the lower edge.
  const height = SCREEN_HEIGHT - insets.top - insets.bottom;
  const pageStyle = { width: SCREEN_WIDTH, height, marginTop: top };

  // The zoom preset is put in only when a page is drawn. The list keeps the hero's addresses, so
  // both views report a picture under the same one.
  return (
    <Modal
      transparent
      animationType="fade"
      aria-label={string(keys.accessibilityLabels.expandProductImage)}
      onRequestClose={onClose}
    >
      <ZoomRoot style={styles.screen}>
        <MultiCarousel
          data={imageSet}
          itemsPerPage={1}
          itemWidth={SCREEN_WIDTH}
          renderItem={({ item }) => <ZoomImage source={getZoomUri(item)} style={pageStyle} />}
          onSlideChange={({ nextIndex }) => onImageShown(imageSet[nextIndex])}
          style={styles.pages}
          pageIndicatorStyle={[segmentStyles.bar, styles.bar]}
          dotStyle={[segmentStyles.segment, styles.segment, dotStyle]}
          dotActiveStyle={[segmentStyles.activeSegment, dotActiveStyle]}
        />
        {!hideClose && (
          <CloseIconButton
            label={string(keys.accessibilityLabels.collapseProductImage)}
            hitSlop={HIT_SLOP}
            onPress={onClose}
            style={[styles.close, { top: top + 20 }]}
            size={18}
          />
        )}
      </ZoomRoot>
    </Modal>
  );
}

/**
 * These come after the shared segment styles and override them: the bar moves up from 0 to 35 and
 * the segments grow from 3 to 6 high. The caller's dot style comes last and wins over both.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.systemBackgroundPrimary },
  pages: { flex: 1 },
  bar: { bottom: 35 },
  segment: { height: 6 },
  close: { position: 'absolute', right: 20, width: 25, height: 25 },
});
