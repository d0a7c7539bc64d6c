/*
 * Finds a story by the id or tag in a link and draws it, or leaves for another screen. The message
 * is looked up in the inbox, which is read again if the story isn't there and no load is under
 * way. The read passes its data on only once the answer is certain, and both the drawing and the
 * way to the shop wait for that. A story that is a web article closes this screen and opens the
 * web view instead.
 */
import { useEffect, useMemo, useState } from 'react';
import { findStoryMessage } from '@/commerce/engagement/stories';
import { ReadState } from '@/components/ReadState/ReadState';
import { DiscoverGhost } from '@/features/engagement/carousels/composer/DiscoverGhost';
import { EngagementComp } from '@/features/engagement/renderer/EngagementComp';
import { useScrollReport } from '@/features/engagement/renderer/useScrollReport';
import { useStories } from '@/features/engagement/useStories';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { toShop } from '@/foundation/destinations/browsing';
import { EDITORIAL_PATH } from '@/foundation/destinations/stories';
import { toWebView } from '@/foundation/destinations/web';
import { useKept } from '@/foundation/hooks/useKept';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { sleep } from '@/foundation/utils/sleep';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useCloseScreen } from '@/platform/navigation/useCloseScreen';
import { useWhenInView } from '@/platform/navigation/useWhenInView';
import { useAppSelectorInView, useAppStore } from '@/state/hooks';
import { getDiscoverInbox, getDiscoverMessages } from '@/state/selectors/discover';

/**
 * `closeScreen` is called without waiting for this; only the shop's destination comes a second
 * later, through the promise given to `openWhenReady`.
 */
const SHOP_DELAY_MS = 1000;

/**
 * A link can arrive before the inbox has, or after its load has failed, and its story can be newer than the inbox. So only one
 * that has been read since can lack the story.
 */
function useLinkedMessage(messageId: string) {
  const { getState } = useAppStore();
  const stories = useStories();
  const { data, refetch } = stories;
  // Taken once, at the first render, and kept to compare by identity with what the inbox holds
  // later.
  const [earlier] = useState(() => getDiscoverMessages(getState()));
  const { loading } = useAppSelectorInView(getDiscoverInbox);
  const message = useKept(data && findStoryMessage(data, messageId));

  useEffect(() => {
    // An inbox with no value counts as empty, so it is read too, unless a load is already on its
    // way.
    const { value = [], loading: isOnItsWay } = getDiscoverInbox(getState());
    if (!isOnItsWay && !findStoryMessage(value, messageId)) void refetch();
  }, [getState, refetch, messageId]);

  // A story that is found settles it at once. Otherwise the list must differ from the one at
  // opening and no load may be running. If the inbox held 12 messages without the story, those
  // same 12 prove nothing; a new list without it does. After a failed read the old list is still
  // there, so the story isn't declared missing.
  const isSettled = message !== undefined || (data !== earlier && !loading);
  return { message, read: { ...stories, data: isSettled ? data : undefined } };
}

/** A story can be an article on the web. */
function useLeaveForArticle(uri: string | undefined): void {
  const navigator = useNavigator();
  const closeScreen = useCloseScreen();

  useWhenInView(uri, () => {
    // This narrows the type for `toWebView` and keeps an absent link from closing the screen.
    if (!uri) return;
    void closeScreen();
    void navigator.open(...toWebView({ uri }));
  });
}

function useLeaveForShop(isStoryGone: boolean): void {
  const navigator = useNavigator();
  const closeScreen = useCloseScreen();

  useWhenInView(isStoryGone, () => {
    void closeScreen();
    void navigator.openWhenReady(sleep(SHOP_DELAY_MS).then(toShop));
  });
}

interface Props {
  componentId: string;
  /** The story's id, or its tag. */
  messageId: string;
}

/** A story that nobody has handed over, so that it has to be found first. */
export function LinkedStory({ componentId, messageId }: Props) {
  const { message, read } = useLinkedMessage(messageId);
  // The order matters: a `name` in the story replaces the message's title, while `empty` comes
  // last so that the story can't replace this wording.
  const json = useMemo(
    () => ({
      name: message?.title,
      ...message?.content?.story,
      empty: { message: 'No Story Found', textStyle: fontStyle('large') },
    }),
    [message],
  );
  const article = message?.content?.story?.html?.link;
  // Data without a message means that a newer inbox lacks the story. While the read is unsettled
  // its data is undefined, and nobody is sent away.
  useLeaveForShop(read.data !== undefined && !message);
  useLeaveForArticle(article);
  const onScroll = useScrollReport();

  // For an article the read goes on without its data, so that "No Story Found" doesn't show while
  // the web view opens.
  return (
    <ScreenWrapper componentId={componentId} scrollViewProps={{ onScroll }}>
      <ReadState read={article ? { ...read, data: undefined } : read} ghost={<DiscoverGhost />}>
        {() => (
          <EngagementComp
            noScrollView
            useScrollEventController
            json={json}
            id={message?.id}
            name={json.name}
            discoverPath={EDITORIAL_PATH}
          />
        )}
      </ReadState>
    </ScreenWrapper>
  );
}
