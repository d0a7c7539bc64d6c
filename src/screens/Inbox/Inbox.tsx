/*
 * Lists the member's content cards as previews with a divider between them, or shows a centred
 * text when there are none. Inbox supplies the frame, the screen tracking and the members' gate,
 * while InboxList reads the cards and chooses what to show. The wrapper's own scrolling is off
 * because the FlatList scrolls.
 */
import { StyleSheet, View } from 'react-native';
import { useContentCards } from '@/analytics/braze/useContentCards';
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { MembersOnly } from '@/features/account/MembersOnly';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { FlatList } from '@/platform/scroll/FlatList';
import { BalancedText } from '@/platform/text/BalancedText';
import { Braze } from '@/platform/vendors/braze/braze';
import { InboxMessagePreview } from './InboxMessagePreview';

const InboxDividerComponent = () => <View style={styles.divider} />;

/**
 * A component of its own, so that the cards are read only once MembersOnly renders its children.
 */
function InboxList() {
  const cards = useContentCards();

  // Only an empty array counts as no messages. While `cards` is undefined the comparison is false,
  // and the list below renders without rows, so the empty text doesn't flash up early. That text
  // also tells an empty inbox from Braze being unavailable.
  if (cards?.length === 0) {
    return (
      <View style={styles.empty}>
        <BalancedText style={styles.emptyText}>
          {string(Braze.isAvailable ? keys.inbox.noMessages : keys.unavailable.messages)}
        </BalancedText>
      </View>
    );
  }
  return (
    <FlatList
      data={cards}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <InboxMessagePreview inboxContentCard={item} />}
      ItemSeparatorComponent={InboxDividerComponent}
      showsVerticalScrollIndicator={false}
    />
  );
}

/** The messages that marketing has sent the member. */
export function Inbox({ componentId }: ScreenProps) {
  // The listener gets the route path along with the page name and its section.
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'account:inbox', 'account');

  return (
    <ScreenWrapper
      componentId={componentId}
      screenTitle={string(keys.account.inbox)}
      scroll={false}
      skipLoader
    >
      {/* The SDK holds the last member's messages until another signs in. */}
      <MembersOnly>
        <InboxList />
      </MembersOnly>
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  divider: { height: 1, backgroundColor: palette.dividerPrimary },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  emptyText: fontStyle('large', { fontSize: textSize.heading, textAlign: 'center' }),
});
