/*
 * Shows a carousel's position from plain numbers, by giving the frame's track and counter a
 * CarouselProvider of their own. The provider counts from 1, so index 2 of 4 is passed on as item
 * 3.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CarouselProvider } from '@/features/engagement/carousels/frame/CarouselContext';
import { Header } from '@/features/engagement/carousels/frame/Header';
import { Track } from '@/features/engagement/carousels/indicators/positionIndicators';
import { palette } from '@/foundation/theme/palette';

interface Props {
  dotsLength: number;
  /** Counted from 0. */
  activeDotIndex: number;
  /**
   * Sets the track only; the counter is not given it.
   */
  width: number;
  style?: StyleProp<ViewStyle>;
}

/** A white track with the page counter under it, over the foot of a picture. */
export const Pagination = ({ dotsLength, activeDotIndex, width, style }: Props) => (
  <CarouselProvider
    currentItem={activeDotIndex + 1}
    totalItems={dotsLength}
    headerColor={palette.textButtonLabelPrimary}
  >
    <View style={[styles.place, style]}>
      <Track style={[styles.track, { width }]} />
      <Header pageIndicator grow />
    </View>
  </CarouselProvider>
);

/**
 * The overlay takes no touches, so they reach the picture beneath it.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 0, alignSelf: 'center', marginBottom: 30, pointerEvents: 'none' },
  track: { marginTop: 0, marginBottom: 15, backgroundColor: palette.transparentWhite },
});
