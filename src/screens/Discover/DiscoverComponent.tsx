/*
 * Holds what the Discover tabs share: the current scene, the last picture each scene has reported,
 * and the one drawn behind them. A tap goes through `select` to `current`, which drives both the
 * tab bar and the pager, and pictures come back up from the scenes through `onBackground`. A ghost
 * takes the place of the bar and the pager until the first load is over.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { reportScreenView } from '@/analytics/screens/reportScreenView';
import { cdnSwapString } from '@/commerce/engagement/cdnSwap';
import { DiscoverGhost } from '@/features/engagement/carousels/composer/DiscoverGhost';
import { Pager } from '@/features/engagement/Pager';
import { TOP_BAR_HEIGHT } from '@/foundation/constants/layout';
import { useTopBarHeight } from '@/foundation/hooks/useTopBarHeight';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { Image } from '@/platform/image/Image';
import { useAppSelector, useAppSelectorInView } from '@/state/hooks';
import { getCustomerId } from '@/state/selectors/account';
import { getDiscover } from '@/state/selectors/discover';
import type { AppState } from '@/state/types';
import { DiscoverScene } from './DiscoverScene';
import { DiscoverTabBar } from './DiscoverTabBar';
import { SCENE_KEYS, type SceneKey } from './scenes';

const CROSS_FADE_MS = 300;

const getIsFirstLoad = (state: AppState) => getDiscover(state).data.loading && getDiscover(state).showLoading;

/** Four feeds of carousels, over a picture that follows the slide in view. */
export function DiscoverComponent() {
  const [current, setCurrent] = useState<SceneKey>('featured');
  const [tabBackgrounds, setTabBackgrounds] = useState<Partial<Record<SceneKey, string>>>({});
  const paddingTop = useTopBarHeight() + TOP_BAR_HEIGHT;
  const routePath = useRoutePath();
  const customerId = useAppSelector(getCustomerId);

  // Once the feeds show they stay, through every later load.
  const isFirstLoad = useAppSelectorInView(getIsFirstLoad);
  const [loadInbox, setLoadInbox] = useState(false);
  // React allows a component to set its own state while rendering if a condition ends it, and
  // renders again at once. Nothing sets the flag back to false, so a later load does not bring the
  // ghost back.
  if (!loadInbox && !isFirstLoad) setLoadInbox(true);

  const onBackground = useCallback((scene: SceneKey, uri: string) => {
    // Returning the same object for a picture that is already known lets React skip the update.
    // The empty dependency list is sound because the updater reads the earlier state from its
    // argument.
    setTabBackgrounds((known) => (known[scene] === uri ? known : { ...known, [scene]: uri }));
  }, []);

  // A tab without a picture of its own, or not yet, keeps the one that it was opened over.
  const [background, setBackground] = useState<string>();
  const ownBackground = tabBackgrounds[current];
  // With picture A showing, a tab that has reported nothing leaves A in place; once it reports B,
  // B takes over. The comparison ends the render loop that setting state here would otherwise
  // start.
  if (ownBackground && ownBackground !== background) setBackground(ownBackground);

  const select = (scene: SceneKey) => {
    // Coming back to the stories from another tab is reported as a view. A second tap on the same
    // tab is not, and must be told apart before `current` changes.
    if (scene === 'featured' && current !== scene) {
      reportScreenView({ routePath, page: 'Stories', section: 'appcontent' }, customerId);
    }
    setCurrent(scene);
  };

  return (
    <View style={[styles.page, { paddingTop }]}>
      <Image
        testID="discover-background"
        source={background && cdnSwapString(background)}
        transition={CROSS_FADE_MS}
        style={StyleSheet.absoluteFill}
      />
      {loadInbox ? (
        <>
          <DiscoverTabBar current={current} onSelect={select} />
          <Pager
            sceneKeys={SCENE_KEYS}
            current={current}
            renderScene={(scene) => <DiscoverScene scene={scene} onBackground={onBackground} />}
          />
        </>
      ) : (
        <DiscoverGhost style={styles.ghost} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  ghost: { marginTop: 56 },
});
