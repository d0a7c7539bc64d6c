/*
 * Lays a pager of lists under a logo and a tab strip, all moved by one animated scrollY. Each
 * TabScene reports its offset into a map, and choosing a tab computes from that map where the next
 * list has to stand. That position goes back to the chosen scene as its start, so the header looks
 * the same before and after the switch.
 */
import { useCallback, useMemo, useState } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { Pager } from '@/features/engagement/Pager';
import { EngagementProvider } from '@/features/engagement/renderer/EngagementProvider';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { fontFamily } from '@/foundation/theme/fonts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { ScrollDrivenView } from '@/platform/scroll/ScrollDrivenView';
import { headerOffset, SCENE_KEYS, type SceneKey, syncScrollOffset } from './magazineLayout';
import { QMMagTabs } from './QMMagTabs';
import { TabScene } from './TabScene';
import { useMagazineAction } from './useMagazineAction';

const TITLE = 'VU VOD';
/**
 * Shorter than headerOffset, so the logo is gone before the tabs reach the top. At an offset of 57
 * the logo is at 0.24, the title at 0.6, and the tabs are 38 from the top.
 */
const LOGO_FADE_DISTANCE = 75;

/** The magazine: five lists under one logo, which gives way to a small title as they scroll. */
export function QMMag({ componentId }: ScreenProps) {
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'discover:qmmag', 'appcontent');
  const handleAction = useMagazineAction();
  const scrollY = useAnimatedValue(0);
  // Each choice sets a new object, even for the same scene and offset, and it is this new identity
  // that makes TabScene scroll.
  const [current, setCurrent] = useState<{ scene: SceneKey; offset: number }>({
    scene: 'overview',
    offset: 0,
  });
  // One map for the life of the screen. It is changed in place, so recording an offset on each
  // scroll event renders nothing.
  const [offsets] = useState(() => new Map<SceneKey, number>());
  const onOffset = useCallback(
    (scene: SceneKey, offset: number) => void offsets.set(scene, offset),
    [offsets],
  );

  const select = (scene: SceneKey) => {
    // Leaving a list at 40 puts the next one at 40, wherever it stood. Leaving at 300 puts a list
    // that stood at 0 at 95, and leaves one that stood at 500 where it was.
    const offset = syncScrollOffset(offsets.get(current.scene) ?? 0, offsets.get(scene) ?? 0);
    offsets.set(scene, offset);
    setCurrent({ scene, offset });
  };

  // Only the right end is clamped. Pulled down to -20, the tabs move to 115 and so follow the
  // content.
  const motion = useMemo(() => {
    const follow = (distance: number, outputRange: number[]) =>
      scrollY.interpolate({ inputRange: [0, distance], outputRange, extrapolateRight: 'clamp' });
    return {
      title: { opacity: follow(headerOffset, [0, 1]) },
      logo: { opacity: follow(LOGO_FADE_DISTANCE, [1, 0]) },
      tabs: { transform: [{ translateY: follow(headerOffset, [headerOffset, 0]) }] },
    };
  }, [scrollY]);

  const customTitle = () => (
    <Animated.Text role="heading" style={[styles.title, motion.title]}>
      {TITLE}
    </Animated.Text>
  );

  // The logo and the tabs come after the pager so that they are drawn over the lists. Only the
  // current scene gets a start; the others get undefined and stay put.
  return (
    <ScreenWrapper componentId={componentId} scroll={false} headerComponentProps={{ customTitle }}>
      <View style={styles.magazine}>
        <EngagementProvider handleAction={handleAction}>
          <Pager
            sceneKeys={SCENE_KEYS}
            current={current.scene}
            renderScene={(scene) => (
              <TabScene
                scene={scene}
                start={scene === current.scene ? current : undefined}
                scrollY={scrollY}
                onOffset={onOffset}
              />
            )}
          />
        </EngagementProvider>
        <Animated.View style={[styles.top, styles.header, motion.logo]}>
          <Image source={assetsImages.qmMag} resizeMode="contain" style={styles.logo} />
        </Animated.View>
        <ScrollDrivenView scrollY={scrollY} style={[styles.top, motion.tabs]}>
          <QMMagTabs current={current.scene} onSelect={select} />
        </ScrollDrivenView>
      </View>
    </ScreenWrapper>
  );
}

/**
 * The header takes no pointer events, so a drag that begins on the logo reaches the list beneath
 * it.
 */
const styles = StyleSheet.create({
  magazine: { flex: 1, overflow: 'hidden' },
  top: { position: 'absolute', top: 0, left: 0, right: 0 },
  header: { height: headerOffset, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  logo: { width: 216, height: 45 },
  title: {
    fontFamily,
    fontSize: textSize.label,
    lineHeight: 14,
    letterSpacing: 0.5,
    color: palette.textPrimary,
  },
});
