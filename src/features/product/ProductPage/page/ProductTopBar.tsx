import { Animated, StyleSheet, View } from 'react-native';
import { HeaderComponent } from '@/features/shell/TopBar/HeaderComponent';
import { AnimationDuration } from '@/foundation/constants/timing';
import { useFadeIn } from '@/foundation/hooks/useFadeIn';
import { useTopBarHeight } from '@/foundation/hooks/useTopBarHeight';
import { palette } from '@/foundation/theme/palette';

/** The scroll offset from which the bar has its full background. */
export const OPAQUE_OFFSET = 350;

const UNDERLAY_OPACITY: Animated.InterpolationConfigType = {
  inputRange: [0, 280, OPAQUE_OFFSET],
  outputRange: [0, 0.5, 1],
  extrapolate: 'clamp',
};

interface Props {
  scrollY: Animated.Value;
  /** The buttons fade in when the bar is first drawn. */
  fadesIn?: boolean;
  /** Light buttons, for a dark picture. */
  inverseTopBar: boolean;
  headerBackButtonHandler?: () => void;
}

/** Floats over the hero, and gains a background as the page scrolls. */
export function ProductTopBar({ scrollY, fadesIn, inverseTopBar, headerBackButtonHandler }: Props) {
  const paddingTop = useTopBarHeight();
  const opacity = useFadeIn(fadesIn ? AnimationDuration.Short : 0);

  return (
    <View style={[styles.bar, { paddingTop }]}>
      <Animated.View style={[styles.underlay, { opacity: scrollY.interpolate(UNDERLAY_OPACITY) }]} />
      <HeaderComponent
        backButtonHandler={headerBackButtonHandler}
        inverseTopBar={inverseTopBar}
        isOverPicture={!inverseTopBar}
        containerStyles={styles.header}
        animatedStyles={{ opacity }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 20 },
  underlay: { position: 'absolute', inset: 0, backgroundColor: palette.systemBackgroundPrimary },
  header: { backgroundColor: palette.fullTransparent },
});
