import { useCallback, useContext } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { EngagementContext } from '@/features/engagement/renderer/EngagementContext';
import { type StoryRouteData, toStory } from '@/foundation/destinations/stories';
import { useNavigator } from '@/framework/navigator/useNavigator';

/** Opens a card's or a slide's story on the current tab. */
export function useOpenStory() {
  const navigator = useNavigator();
  const { discoverPath } = useContext(EngagementContext);

  return useCallback(
    (id: string | undefined, data: Omit<StoryRouteData, 'discoverPath'>) => {
      DeviceEventEmitter.emit('viewStory', { title: data.name, id });
      return navigator.push(...toStory(id ?? 'story', { ...data, discoverPath }));
    },
    [navigator, discoverPath],
  );
}
