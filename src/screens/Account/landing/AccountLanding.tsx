/*
 * Puts the member's account page together: one vertical scroll view holds the header and the tabs,
 * and its offset drives the header's fade. Tab changes, whether pressed or asked for from
 * elsewhere, pass through the callback given to useAccountTabs, which reloads orders where needed
 * and returns the page to the top. Pulling down runs a wider refresh, and its state also steers
 * the layout around the spinner.
 */
import { useRef } from 'react';
import { type ScrollView as NativeScrollView, StyleSheet, View } from 'react-native';
import { useHeaderOpacityAnimation } from '@/foundation/hooks/useHeaderOpacityAnimation';
import { useTopBarHeight } from '@/foundation/hooks/useTopBarHeight';
import { AccountTabId } from '@/foundation/navigation/AccountTabId';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { isIos } from '@/foundation/utils/os';
import { Image } from '@/platform/image/Image';
import { RefreshControl } from '@/platform/scroll/RefreshControl';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { AccountFrame } from '@/screens/Account/AccountFrame';
import { AccountHeader } from './AccountHeader';
import { AccountTabs } from './AccountTabs';
import { useAccountRefresh } from './useAccountRefresh';
import { useAccountTabs } from './useAccountTabs';
import { useDeeplinkedAccounts } from './useDeeplinkedAccounts';

/**
 * Moving to one of these tabs reloads the orders, even when coming from the other one.
 */
const TABS_WITH_ORDERS: AccountTabId[] = [AccountTabId.Overview, AccountTabId.Orders];

/** A member's page: a greeting over a still background, and four tabs. */
export function AccountLanding({ componentId }: { componentId: string }) {
  const scrollView = useRef<NativeScrollView>(null);
  const animation = useHeaderOpacityAnimation();
  const topBarHeight = useTopBarHeight();
  // `refreshing` covers a pull, `ordersDataRefreshing` each reload of the orders. A pull reloads
  // the orders too, so both can be true at once, while a tab change sets only the second.
  const { refreshing, ordersDataRefreshing, reloadOrders, onRefreshAccountData } = useAccountRefresh();

  const { accountTabs, activeTabId, onChangeAccountTab } = useAccountTabs(
    componentId,
    (previous, next, animated) => {
      // Pressing the tab that is already active does not reload. During a pull the reload is left
      // out too, since the pull itself reloads the orders.
      if (next !== previous && TABS_WITH_ORDERS.includes(next) && !refreshing) void reloadOrders();
      // This runs for the active tab as well, so pressing it again brings the page back to the
      // top.
      scrollView.current?.scrollTo({ y: 0, animated });
    },
  );
  useDeeplinkedAccounts(onChangeAccountTab);

  // iOS draws the spinner at the scroll view's own top, which lies under the status bar.
  const spinnerRoom = refreshing && isIos ? topBarHeight : 0;

  // The spacer's height and the header's top margin add up to topBarHeight, so the header stays in
  // place when the spinner comes or goes. With a bar of 47, an iOS refresh gives 47 + 0, and
  // otherwise it is 0 + 47. Change one only together with the other. The frame's own scrolling is
  // off because this page needs its own scroll view for the ref and the refresh control.
  return (
    <AccountFrame componentId={componentId} animation={animation} scroll={false}>
      <Image source={assetsImages.accountBackground} contentFit="cover" style={StyleSheet.absoluteFill} />
      <View style={{ height: spinnerRoom }} />
      <ScrollView
        ref={scrollView}
        nestedScrollEnabled
        scrollEventThrottle={16}
        contentInsetAdjustmentBehavior="never"
        onScroll={animation.handleScrollContent}
        style={styles.scroll}
        contentContainerStyle={styles.content}
        refreshControl={
          <RefreshControl
            refreshing={refreshing}
            onRefresh={onRefreshAccountData}
            tintColor={palette.textPrimary}
            progressViewOffset={isIos ? 0 : topBarHeight}
          />
        }
      >
        <AccountHeader scrollY={animation.scrollAnimatedY} marginTop={topBarHeight - spinnerRoom} />
        <AccountTabs
          accountTabs={accountTabs}
          activeTabId={activeTabId}
          onChangeTab={onChangeAccountTab}
          ordersDataRefreshing={ordersDataRefreshing}
          scrollY={animation.scrollAnimatedY}
        />
      </ScrollView>
    </AccountFrame>
  );
}

/**
 * flexGrow on the content lets the tab block, which also grows, reach the bottom of the screen
 * when a tab has little to show.
 */
const styles = StyleSheet.create({
  scroll: { flex: 1 },
  content: { flexGrow: 1 },
});
