/*
 * Slides its children down from the top edge over a layer that closes the panel when pressed.
 * Presence and position are kept apart: isOnScreen says whether anything is rendered, progress how
 * far the panel is down. Opening renders first and slides next; closing slides first and removes
 * the panel at the end.
 */
import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { AnimationDuration } from '@/foundation/constants/timing';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { useBackKey } from '@/foundation/hooks/useBackKey';
import { useTopBarHeight } from '@/foundation/hooks/useTopBarHeight';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { isIos } from '@/foundation/utils/os';
import { maxGrowth } from '@/platform/text/maxGrowth';
import { useTextGrowth } from '@/platform/text/useTextGrowth';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';

const BASE_HEIGHT = 165;
/** Two lines. */
const TITLE_HEIGHT = 48;
const STATUS_BAR_ALLOWANCE = 50;

interface Props {
  showModal: boolean;
  /** Called by a press outside the panel. */
  closeShareModal: () => void;
  /** Told true when the panel starts to open, and false when it has finished closing. */
  setShareAnimationState?: (isOnScreen: boolean) => void;
  isPDP?: boolean;
}

export function SlideDownModal({
  showModal,
  closeShareModal,
  setShareAnimationState,
  isPDP,
  children,
}: PropsWithChildren<Props>) {
  const topBarHeight = useTopBarHeight();
  const growth = useTextGrowth(TITLE_HEIGHT, maxGrowth.bar);
  const progress = useAnimatedValue(0);
  const [isOnScreen, setOnScreen] = useState(false);
  // The back key is taken only while the panel is meant to be open, so during the slide up it
  // already belongs to the page.
  useBackKey(showModal ? closeShareModal : undefined);

  // Reports only real changes, so the owner hears true once and false once for each full opening
  // and closing, however often the effect runs.
  const changePresence = useEffectEvent((next: boolean) => {
    if (next === isOnScreen) return;
    setOnScreen(next);
    setShareAnimationState?.(next);
  });

  // Opening takes two runs: the first puts the panel on screen and returns, the second, set off by
  // isOnScreen, starts the slide.
  useEffect(() => {
    if (showModal) changePresence(true);
    if (!isOnScreen) return;
    const slide = Animated.timing(progress, {
      toValue: showModal ? 1 : 0,
      duration: AnimationDuration.Short,
      useNativeDriver: true,
    });
    // A stopped slide ends with finished false and changes nothing. So a panel opened again
    // halfway up is not removed, but slides down from where it is.
    slide.start(({ finished }) => finished && changePresence(showModal));
    return () => slide.stop();
  }, [showModal, isOnScreen, progress]);

  if (!isOnScreen) return null;

  const height =
    BASE_HEIGHT +
    growth +
    getBrandObject({
      vevozadurodu: isIos && topBarHeight === 0 ? STATUS_BAR_ALLOWANCE : topBarHeight,
      tamsel: isIos && isPDP ? STATUS_BAR_ALLOWANCE : 0,
    });
  // At 0 the panel sits exactly its own height above the edge. With 165, no text growth and an
  // allowance of 50, that is -215.
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [-height, 0] });

  return (
    <>
      <Pressable
        role="button"
        aria-label={string(keys.accessibilityLabels.closeShareModal)}
        onPress={closeShareModal}
        style={[StyleSheet.absoluteFill, styles.touchLayer]}
      />
      <Animated.View style={[styles.panel, { height, transform: [{ translateY }] }]}>
        {children}
      </Animated.View>
    </>
  );
}

/**
 * The panel lies above the touch layer, 110 over 105, so presses inside it don't close it. Content
 * sits at the bottom, which leaves any added height free at the top.
 */
const styles = StyleSheet.create({
  touchLayer: { zIndex: 105 },
  panel: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 110,
    justifyContent: 'flex-end',
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: palette.systemBackgroundPrimary,
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.25)',
  },
});
