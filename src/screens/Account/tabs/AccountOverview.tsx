/*
 * Builds the account landing tab from stacked blocks: recent orders, the wishlist, an app icon
 * banner and live chat. Orders come from the history read, and the wishlist block takes its layout
 * from the brand. Feature flags decide whether the wishlist and the banner appear. The landing
 * page passes in the refresh flag, the scroll position and the callback that switches tabs, and
 * this tab hands each on to the block that needs it.
 */
import { StyleSheet, View } from 'react-native';
import { ReadState } from '@/components/ReadState/ReadState';
import { TextLink } from '@/components/TextLink/TextLink';
import { ChangeAppIconBanner } from '@/features/appIcon/ChangeAppIconBanner';
import { LiveChat } from '@/features/liveChat/LiveChat';
import { Order } from '@/features/orders/OrderCard/Order';
import { useOrderHistory } from '@/features/orders/useOrderHistory';
import { AccountWishlistCarousel } from '@/features/wishlist/AccountWishlistCarousel';
import { AccountWishlistGrid } from '@/features/wishlist/AccountWishlistGrid';
import { EmptyProductItem } from '@/features/wishlist/EmptyProductItem';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { AccountTabId } from '@/foundation/navigation/AccountTabId';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { Section } from '@/screens/Account/Section';
import { useAppSelector, useAppSelectorInView } from '@/state/hooks';
import { getIsOrdersLoading } from '@/state/selectors/account';
import { getWishlistData } from '@/state/selectors/wishlist';
import { TabSpinner } from './TabSpinner';
import type { AccountTabProps } from './types';

const texts = keys.account.accountOverview;

/**
 * Two flags can force the spinner ahead of the read: the store's own loading state and the landing
 * page's refresh. Only when both are false does the read choose between its ghost, the empty
 * notice and the cards.
 */
function Orders({ isReloading }: { isReloading: boolean }) {
  const read = useOrderHistory();
  const isLoading = useAppSelectorInView(getIsOrdersLoading);

  if (isLoading || isReloading) return <TabSpinner />;
  return (
    <ReadState
      read={read}
      ghost={<TabSpinner />}
      empty={
        <EmptyProductItem
          emptyIcon={assetsImages.bagHeaderIcon}
          emptyTitle={string(texts.emptyOrders)}
          emptyDescription={string(texts.emptyOrdersDescription)}
        />
      }
    >
      {(orders) => (
        <View style={styles.orders}>
          {orders.map((order) => (
            <Order key={order.orderId} order={order} />
          ))}
        </View>
      )}
    </ReadState>
  );
}

interface WishlistProps extends Pick<AccountTabProps, 'scrollY'> {
  handleNavigateToWishlist: () => void;
}

function Wishlist({ scrollY, handleNavigateToWishlist }: WishlistProps) {
  // The selector reduces the list to a boolean, so going from 3 items to 4 gives the same result
  // and only a change between empty and filled matters here. Boolean also turns a missing wishlist
  // into false and keeps a bare 0 from being rendered outside a Text, which React Native rejects.
  const hasItems = useAppSelector((state) => Boolean(getWishlistData(state)?.items.length));
  return (
    <Section title={string(texts.wishlist)}>
      {getBrandObject({
        vevozadurodu: <AccountWishlistCarousel />,
        tamsel: <AccountWishlistGrid scrollY={scrollY} />,
      })}
      {hasItems && (
        <TextLink
          text={string(texts.viewWishlist)}
          onPress={handleNavigateToWishlist}
          style={styles.viewAll}
        />
      )}
    </Section>
  );
}

/**
 * The flags are kept in constants because each is used twice, once for its block and once for the
 * separator below the blocks.
 */
export function AccountOverview({ onChangeTab, ordersDataRefreshing, scrollY }: AccountTabProps) {
  const hasWishlist = featureEnabled(Features.WISHLIST);
  const hasAppIcons = featureEnabled(Features.APP_ICONS);

  // The separator needs live chat enabled and at least one optional block above it. With the
  // wishlist and app icons both off, orders are followed by live chat without a line, even when
  // the live chat flag is on.
  return (
    <>
      <View style={styles.sections}>
        <Section title={string(texts.orders)}>
          <Orders isReloading={ordersDataRefreshing} />
        </Section>
        {hasWishlist && (
          <Wishlist scrollY={scrollY} handleNavigateToWishlist={() => onChangeTab(AccountTabId.Wishlist)} />
        )}
        {hasAppIcons && <ChangeAppIconBanner />}
      </View>
      {featureEnabled(Features.LIVECHAT) && (hasWishlist || hasAppIcons) && <View style={styles.separator} />}
      <LiveChat accountPage />
    </>
  );
}

const styles = StyleSheet.create({
  sections: { gap: 55, marginTop: 40, marginBottom: 36 },
  orders: { gap: 20 },
  viewAll: { marginTop: 40, alignSelf: 'center' },
  separator: { height: 1, marginHorizontal: 20, backgroundColor: palette.separatorPrimary },
});
