/*
 * Reads the shopper's stories into the store and draws them as engagement blocks. The hook starts
 * a read once the launch-time account load is over, and again on return to the app; the fetch
 * writes to the store, and the component takes its stories back out through selectors. Until there
 * is a first result a ghost is drawn, and after that either the stories or a notice that can offer
 * the read again. The selectors used for drawing are tied to being in view, while the launch flag
 * and the error are followed at all times.
 */
import { useCallback, useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { convertIAccountToInboxFetch } from '@/commerce/engagement/targeting';
import { ReadState } from '@/components/ReadState/ReadState';
import { useSliceRead } from '@/components/ReadState/useSliceRead';
import { DiscoverGhost } from '@/features/engagement/carousels/composer/DiscoverGhost';
import { NoContent } from '@/features/engagement/NoContent';
import { EngagementComp } from '@/features/engagement/renderer/EngagementComp';
import { SCREEN_HEIGHT } from '@/foundation/constants/layout';
import { FEED_PATH } from '@/foundation/destinations/stories';
import { useReturn } from '@/platform/appState/useReturn';
import { fetchTamselEngagementAction } from '@/state/discover/fetchDiscover';
import { useAppSelector, useAppSelectorInView, useAppStore } from '@/state/hooks';
import { getAccount } from '@/state/selectors/account';
import { getSelectedFeed, getTamselEngagement, getTamselFeedRefinements } from '@/state/selectors/discover';
import { getAccountLoadingDuringAppLaunch } from '@/state/selectors/global';

/** Loads the shopper's feed now, and whenever the app comes back from the background. */
function useFeed() {
  const { dispatch, getState } = useAppStore();
  const isLaunching = useAppSelector(getAccountLoadingDuringAppLaunch);
  const error = useAppSelector((state) => getTamselEngagement(state).data.error);
  const { data } = useAppSelectorInView(getTamselEngagement);
  // The error is spread last, so the one followed out of view replaces the one in data. The
  // account is taken from getState when the fetch runs, not when the component rendered, so a read
  // after sign-in targets the current member.
  const read = useSliceRead('stories', { ...data, error }, () =>
    fetchTamselEngagementAction(dispatch, convertIAccountToInboxFetch(getAccount(getState()))),
  );
  const { refetch } = read;

  // Reading during launch could target the wrong audience, as the account is still loading. When
  // the flag falls to false, this effect runs again and makes the first read.
  useEffect(() => {
    if (!isLaunching) void refetch();
  }, [isLaunching, refetch]);
  useReturn(() => {
    if (!isLaunching) void refetch();
  });

  // Callers get the error from the store, looked up after the wait, since the value captured at
  // render would be out of date by then.
  const readAgain = useCallback(async () => {
    await refetch();
    return { error: getTamselEngagement(getState()).data.error };
  }, [refetch, getState]);
  return { ...read, refetch: readAgain };
}

export function FeedComponent() {
  const read = useFeed();
  const { data, showLoading } = useAppSelectorInView(getTamselEngagement);
  const messages = useAppSelectorInView(getSelectedFeed);
  const refinements = useAppSelectorInView(getTamselFeedRefinements);
  // The memo keeps the same object until the messages change. Content is spread last, so a field
  // in it named name, id or inbox would replace the one set above it.
  const json = useMemo(
    () => ({
      private_type: 'feed',
      private_blocks: messages.map(({ title, id, inbox, content }) => ({
        name: title,
        id,
        inbox,
        ...content,
      })),
    }),
    [messages],
  );

  // An error ends the waiting state even if showLoading is still true; otherwise a failed first
  // read would leave the ghost up and hide the way to retry.
  const hasNotStarted = showLoading && !data.error;
  if (data.loading || hasNotStarted) return <DiscoverGhost style={styles.ghost} />;

  const renderEmpty = () => (
    <View style={styles.notice}>
      <ReadState read={read}>{() => <NoContent marginTop={0} />}</ReadState>
    </View>
  );
  // The key joins the chosen ids, so going from a to a and b changes it from "a" to "a,b", and
  // React mounts a new list. Passing renderInfo as undefined leaves the notice out when there are
  // stories.
  return (
    <EngagementComp
      // Other stories than before begin at the top.
      key={refinements.map(({ id }) => id).join()}
      isTamselFeed
      useScrollEventController
      json={json}
      discoverPath={FEED_PATH}
      refreshControl={read.refetch}
      renderInfo={messages.length === 0 ? renderEmpty : undefined}
    />
  );
}

const styles = StyleSheet.create({
  ghost: { marginTop: 110 },
  notice: { marginTop: SCREEN_HEIGHT * 0.35 },
});
