import { memo, useCallback, useMemo } from 'react';
import { StyleSheet, Text } from 'react-native';
import { transformCoreStories } from '@/commerce/engagement/stories';
import type { BackgroundImage } from '@/commerce/records/engagement';
import { EngagementFeedComponent } from '@/features/engagement/carousels/composer/EngagementFeedComponent';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { fetchStories } from '@/state/discover/fetchDiscover';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getDiscover } from '@/state/selectors/discover';
import type { SceneKey } from './scenes';

interface DiscoverSceneProps {
  scene: SceneKey;
  onBackground: (scene: SceneKey, uri: string) => void;
}

export const DiscoverScene = memo(function DiscoverScene({ scene, onBackground }: DiscoverSceneProps) {
  const dispatch = useAppDispatch();
  const { data, tabs, showLoading, [scene]: messages } = useAppSelector(getDiscover);
  const content = useMemo(() => transformCoreStories(messages), [messages]);
  const tab = tabs.value?.find(({ id }) => id === scene);
  const hasFailed =
    !data.loading && (data.error && !data.value ? true : tab !== undefined && !tab.categories);

  // Without the tabs nothing says how the stories are shown.
  const awaitsTabs = !tabs.value;

  const getInbox = useCallback(() => fetchStories(dispatch), [dispatch]);

  const setBackgroundImage = useCallback(
    (image: BackgroundImage) => {
      const uri = typeof image === 'string' ? image : image.uri;
      if (uri) onBackground(scene, uri);
    },
    [scene, onBackground],
  );

  return (
    <>
      <EngagementFeedComponent
        isLoading={data.loading || awaitsTabs}
        showLoading={showLoading || awaitsTabs}
        {...{ content, tab, getInbox, setBackgroundImage }}
      />
      {hasFailed ? <Text style={styles.failure}>{string(keys.errors.common)}</Text> : null}
    </>
  );
});

const styles = StyleSheet.create({
  failure: {
    ...fontStyle('base', { color: palette.textButtonLabelPrimary, textAlign: 'center' }),
    position: 'absolute',
    top: 120,
    left: 20,
    right: 20,
    pointerEvents: 'none',
  },
});
