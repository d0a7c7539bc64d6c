/*
 * Lays a modal's buttons over the bottom of its content, on a white fade that lets the content
 * vanish behind them. On iOS a solid band as high as the bottom bar lies below the buttons, unless
 * it is turned off. The whole area is absolute and takes no room in the layout.
 */
import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useBottomBarHeight } from '@/foundation/hooks/useBottomBarHeight';
import { palette } from '@/foundation/theme/palette';
import { isIos } from '@/foundation/utils/os';
import { LinearGradient } from '@/platform/gradient/LinearGradient';

export interface FullScreenModalButtonsProps {
  /**
   * "column" stacks the buttons 12 apart; "row" spreads them over the width.
   */
  layout?: 'column' | 'row';
  buttonsContainerStyles?: StyleProp<ViewStyle>;
  /** Leaves out the band behind the home indicator. */
  disableBottomBarCompensation?: boolean;
  children?: ReactNode;
}

/** Buttons pinned to the bottom edge. Give the scrolling content enough bottom padding to clear them. */
export const FullScreenModalButtons = memo(function FullScreenModalButtons({
  layout = 'column',
  buttonsContainerStyles,
  disableBottomBarCompensation,
  children,
}: FullScreenModalButtonsProps) {
  const bottomBarHeight = useBottomBarHeight();

  // The gradient runs upwards, from y 1 to y 0. Of its height of 130, the lowest 30% (39) is solid
  // white and the other 91 fade out. It comes before the buttons so that they are drawn on top.
  return (
    <View style={styles.area}>
      <View style={styles.passThrough}>
        <LinearGradient
          colors={['rgba(255, 255, 255, 1)', 'rgba(255, 255, 255, 0)']}
          locations={[0.3, 1]}
          start={{ x: 0, y: 1 }}
          end={{ x: 0, y: 0 }}
          style={styles.fade}
        />
        <View style={[styles.buttons, layout === 'row' && styles.row, buttonsContainerStyles]}>
          {children}
        </View>
      </View>
      {isIos && !disableBottomBarCompensation && <View style={[styles.band, { height: bottomBarHeight }]} />}
    </View>
  );
});

/**
 * With "box-none" on the wrappers and "none" on the fade, touches beside the buttons reach the
 * content below.
 */
const styles = StyleSheet.create({
  area: { position: 'absolute', left: 0, right: 0, bottom: 0, zIndex: 1, pointerEvents: 'box-none' },
  passThrough: { pointerEvents: 'box-none' },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 130, pointerEvents: 'none' },
  buttons: { gap: 12, paddingHorizontal: 20, paddingBottom: isIos ? 10 : 20 },
  row: { flexDirection: 'row', justifyContent: 'space-around' },
  band: { backgroundColor: palette.systemBackgroundPrimary },
});
