import { useEffect, useMemo } from 'react';
import { findStoryMessage } from '@/commerce/engagement/stories';
import { DiscoverGhost } from '@/features/engagement/carousels/composer/DiscoverGhost';
import { EngagementComp } from '@/features/engagement/renderer/EngagementComp';
import { useScrollReport } from '@/features/engagement/renderer/useScrollReport';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { toShop } from '@/foundation/destinations/browsing';
import { EDITORIAL_PATH } from '@/foundation/destinations/stories';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { sleep } from '@/foundation/utils/sleep';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useIsInView } from '@/platform/navigation/InViewContext';
import { useCloseScreen } from '@/platform/navigation/useCloseScreen';
import { fetchStories } from '@/state/discover/fetchDiscover';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { getDiscover } from '@/state/selectors/discover';

const SHOP_DELAY_MS = 1000;

/** A link can arrive before the inbox has, or after its load has failed. */
function useInbox() {
  const store = useAppStore();

  useEffect(() => {
    const { value, loading } = getDiscover(store.getState()).data;
    if (value || loading) return;
    fetchStories(store.dispatch);
  }, [store]);

  return useAppSelector((state) => getDiscover(state).data);
}

function useLeaveForShop(isStoryGone: boolean): void {
  const navigator = useNavigator();
  const closeScreen = useCloseScreen();
  const shouldLeave = useIsInView() && isStoryGone;

  useEffect(() => {
    if (!shouldLeave) return;
    void closeScreen();
    void navigator.openWhenReady(sleep(SHOP_DELAY_MS).then(toShop));
  }, [shouldLeave, closeScreen, navigator]);
}

interface Props {
  componentId: string;
  /** The story's id, or its tag. */
  messageId: string;
}

/** A story that nobody has handed over, so that it has to be found first. */
export function LinkedStory({ componentId, messageId }: Props) {
  const { value: messages, loading, error } = useInbox();
  const message = messages && findStoryMessage(messages, messageId);
  const hasFailed = error !== undefined && !messages;
  const json = useMemo(
    () => ({
      name: message?.title,
      ...message?.content?.story,
      empty: {
        message: hasFailed ? string(keys.errors.common) : 'No Story Found',
        textStyle: fontStyle('large'),
      },
    }),
    [message, hasFailed],
  );
  useLeaveForShop(messages !== undefined && !loading && !message);
  const onScroll = useScrollReport();

  return (
    <ScreenWrapper componentId={componentId} scrollViewProps={{ onScroll }}>
      {!message && (loading || !(messages || error)) ? (
        <DiscoverGhost />
      ) : (
        <EngagementComp
          noScrollView
          useScrollEventController
          json={json}
          id={message?.id}
          name={json.name}
          discoverPath={EDITORIAL_PATH}
        />
      )}
    </ScreenWrapper>
  );
}
