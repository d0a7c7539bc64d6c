/*
 * Gives cards and slides a function that announces a story and then pushes it, along with the path
 * of the feed it was opened from.
 */
import { useCallback, useContext } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { reportTouch } from '@/analytics/monitoring/reporters';
import { EngagementContext } from '@/features/engagement/renderer/EngagementContext';
import { FOR_YOU_PATH, type StoryRouteData, toStory } from '@/foundation/destinations/stories';
import { keys, string } from '@/foundation/i18n/i18n';
import { useNavigator } from '@/framework/navigator/useNavigator';

/** Opens a card's or a slide's story on the current tab. */
export function useOpenStory() {
  const navigator = useNavigator();
  const { discoverPath } = useContext(EngagementContext);

  return useCallback(
    (id: string | undefined, data: Omit<StoryRouteData, 'discoverPath'>) => {
      // Only stories opened from the For You feed are reported as touches here; a missing name
      // leaves the label alone.
      if (discoverPath === FOR_YOU_PATH)
        reportTouch(string(keys.dtCustomActions.forYouContent) + (data.name ?? ''));
      DeviceEventEmitter.emit('viewStory', { title: data.name, id });
      return navigator.push(...toStory(id ?? 'story', { ...data, discoverPath }));
    },
    [navigator, discoverPath],
  );
}
