/*
 * Shows the upcoming releases as a list of tall cards or as a grid, with a button in the header to
 * switch. The messages come from the store and are narrowed to those with a card; useReleases
 * wraps them as a read with data, error and refetch, which ReadState turns into what is on screen.
 * On the side, the survey responses for the same messages are requested. The choice of grid or
 * list is local state and starts as the list each time the calendar is mounted.
 */
import { useQuery } from '@tanstack/react-query';
import { compact } from 'es-toolkit/array/compact';
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { convertIAccountToInboxFetch } from '@/commerce/engagement/targeting';
import type { EngagementMessage } from '@/commerce/records/engagement';
import { IconButton } from '@/components/IconButton/IconButton';
import { ReadState } from '@/components/ReadState/ReadState';
import { useSliceRead } from '@/components/ReadState/useSliceRead';
import { HIT_SLOP, TOP_BAR_HEIGHT } from '@/foundation/constants/layout';
import { useTopBarHeight } from '@/foundation/hooks/useTopBarHeight';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { fontMono } from '@/foundation/theme/fonts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { textSize } from '@/foundation/theme/textSize';
import { FlatList } from '@/platform/scroll/FlatList';
import { pressedState } from '@/platform/utils/pressedState';
import { fetchTamselEngagementAction } from '@/state/discover/fetchDiscover';
import { useAppDispatch, useAppSelector, useAppSelectorInView, useAppStore } from '@/state/hooks';
import { getNotifySurveyResponses } from '@/state/polls/notices';
import { getAccount, getEmail } from '@/state/selectors/account';
import { getCalendar, getTamselEngagement } from '@/state/selectors/discover';
import { getAccountLoadingDuringAppLaunch } from '@/state/selectors/global';
import type { AppState } from '@/state/types';
import { GRID_COLUMNS, GridItem } from './GridItem';
import { RenderCalendarItem } from './RenderCalendarItem';
import { pollIdOf, releasesOf } from './releases';

/**
 * The query serves only to decide when to load. The responses are handed to dispatch, so the query
 * keeps no data of its own, and the empty notifyOnChangeProps spares the calendar a redraw for its
 * progress.
 */
function useNotices(items: EngagementMessage[]) {
  const dispatch = useAppDispatch();
  const email = useAppSelector(getEmail);

  // A message without a usable survey gives an empty id, which compact drops: "7100101" and ""
  // leave just "7100101".
  const pollIds = compact(items.map(pollIdOf));
  const load = (pollId: string) => getNotifySurveyResponses(dispatch, { pollId, email });
  // The email is part of the key, so a sign-in or sign-out asks again for the same surveys.
  useQuery({
    queryKey: ['notices', pollIds, email],
    // A query function may not resolve to undefined, and the list of results is of no use here,
    // hence null. One failed load fails the whole query.
    queryFn: () => Promise.all(pollIds.map(load)).then(() => null),
    notifyOnChangeProps: [],
  });
}

/**
 * Defined outside the hook so that the selector is the same function on every render.
 */
const getIsLoaded = (state: AppState) => !getTamselEngagement(state).showLoading;

/** Releases come with the feed, whose tab has not been opened when a link starts the app here. */
function useReleases() {
  const { dispatch, getState } = useAppStore();
  const isLaunching = useAppSelector(getAccountLoadingDuringAppLaunch);
  const items = useAppSelectorInView(getCalendar);
  // The filter builds a new array at each call. Keeping it while the messages are the same gives
  // the list unchanged data when only the grid toggle or the error changes.
  const releases = useMemo(() => releasesOf(items), [items]);
  useNotices(items);

  const error = useAppSelector((state) => getTamselEngagement(state).data.error);
  // The account is read from the store when the request is made, not when the hook was drawn, so a
  // sign-in in between is taken into account.
  const { refetch } = useSliceRead('stories', { error }, () =>
    fetchTamselEngagementAction(dispatch, convertIAccountToInboxFetch(getAccount(getState()))),
  );
  // Asks for the feed when the launch is over, the feed has not been loaded yet and no request for
  // it is under way. A feed that its own tab has already loaded is left alone. The state is read
  // through getState instead of being a dependency, so the effect does not run again each time the
  // loading flags change.
  useEffect(() => {
    const { data, showLoading } = getTamselEngagement(getState());
    if (!isLaunching && showLoading && !data.loading) void refetch();
  }, [getState, isLaunching, refetch]);

  const isLoaded = useAppSelectorInView(getIsLoaded);
  // Undefined stands for "not loaded yet", while an empty array means that the feed came without
  // releases. ReadState could not tell these apart if the releases were passed on at once.
  return { data: isLoaded ? releases : undefined, error, refetch };
}

export function Calendar() {
  const read = useReleases();
  const [isGrid, setIsGrid] = useState(false);
  // The header pads itself by the full height of the top bar, because the screen around it opts
  // out of the safe area.
  const paddingTop = useTopBarHeight() + TOP_BAR_HEIGHT;

  return (
    <>
      <View style={[styles.header, { paddingTop }]}>
        <Text role="heading" style={styles.title}>
          {string(keys.calendar.upcomingReleases)}
        </Text>
        <IconButton
          {...pressedState(isGrid)}
          source={isGrid ? assetsImages.listView : assetsImages.gridView}
          label={string(keys.accessibilityLabels.calendarGridToggle)}
          hitSlop={HIT_SLOP}
          onPress={() => setIsGrid(!isGrid)}
          style={styles.toggle}
          iconStyle={styles.toggleIcon}
        />
      </View>
      <ReadState read={read}>
        {(releases) => (
          <FlatList
            // A list cannot change its number of columns.
            key={String(isGrid)}
            tabIndex={0}
            data={releases}
            numColumns={isGrid ? GRID_COLUMNS : 1}
            initialNumToRender={isGrid ? 4 : 2}
            keyExtractor={({ item }) => item.id}
            renderItem={({ item: release, index }) =>
              isGrid ? (
                <GridItem {...release} />
              ) : (
                <RenderCalendarItem {...release} isLastItem={index === releases.length - 1} />
              )
            }
            // A card reaches out of its row, under the next one.
            removeClippedSubviews={false}
            showsVerticalScrollIndicator={false}
          />
        )}
      </ReadState>
    </>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', paddingLeft: 20, paddingRight: 8, paddingBottom: 6 },
  title: fontStyle('base', { flex: 1, fontFamily: fontMono, fontSize: textSize.body, letterSpacing: 1.2 }),
  toggle: { width: 44, height: 44 },
  toggleIcon: { width: 18, height: 18 },
});
