/*
 * Chooses what stands at the top of the feed from the shopper's account, orders and in-store
 * status. `ForYouHeader` reads all of these from the store and passes them to one of three small
 * views, for a guest, an order or a member. The lettering's colour comes from the editors and is
 * handed down to each view, since it has to suit the background. The header also draws itself anew
 * when the shopper returns to the app, because some of its content depends on the time.
 */
import { memo, useReducer } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { OrderSummary } from '@/commerce/records/orderHistory';
import { CardLink, CardTitleRow } from '@/features/forYou/cardParts';
import { useOpenAccountTab } from '@/features/shell/useOpenAccountTab';
import { AccountInStoreComponent } from '@/features/stores/inStore/AccountInStoreComponent';
import { storeStyles } from '@/features/stores/storeStyles';
import { toAccount } from '@/foundation/destinations/account';
import { keys, string } from '@/foundation/i18n/i18n';
import { AccountTabId } from '@/foundation/navigation/AccountTabId';
import { palette } from '@/foundation/theme/palette';
import { generateGreetings } from '@/foundation/utils/generateGreetings';
import { isEqual } from '@/foundation/utils/isEqual';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useReturn } from '@/platform/appState/useReturn';
import { LimitedText } from '@/platform/text/LimitedText';
import { maxGrowth } from '@/platform/text/maxGrowth';
import { useAppSelector } from '@/state/hooks';
import { getAccount, getIsGuest, getOrders } from '@/state/selectors/account';
import { getInStoreStatus } from '@/state/selectors/inStore';
import { findRecentOrder } from './findRecentOrder';
import { RecentOrder } from './RecentOrder';
import { getHeaderColor } from './selectors';

const texts = keys.forYou.trending;

interface Lettered {
  color: string | undefined;
}

/**
 * The default colour steps in for undefined, which is what `getHeaderColor` gives while there is
 * no tab, or no header category in it.
 */
const LargeTitle = ({ text, color = palette.textPrimary }: Lettered & { text: string }) => (
  <LimitedText
    role="heading"
    // Beyond that "Afternoon" breaks in two on the narrowest phones.
    maxFontSizeMultiplier={maxGrowth.title}
    style={[storeStyles.largeTitle, { color }]}
  >
    {text}
  </LimitedText>
);

function GuestGreeting({ color }: Lettered) {
  const navigator = useNavigator();
  return (
    <View style={styles.greeting}>
      <LargeTitle text={generateGreetings()} color={color} />
      <CardLink
        text={string(texts.signInText)}
        color={color}
        onPress={() => navigator.open(...toAccount())}
      />
    </View>
  );
}

/**
 * The comma is there to lead on to the name in the line below. Without a first name both are left
 * out and the greeting stands alone.
 */
const MemberGreeting = ({ firstName, color = palette.textPrimary }: Lettered & { firstName?: string }) => (
  <View style={styles.memberGreeting}>
    <Text style={[storeStyles.heading, { color }]}>{generateGreetings() + (firstName ? ',' : '')}</Text>
    {firstName ? <LargeTitle text={firstName} color={color} /> : null}
  </View>
);

function OrderOnItsWay({ order, firstName, color }: Lettered & { order: OrderSummary; firstName?: string }) {
  const openAccountTab = useOpenAccountTab();
  // The key ties `RecentOrder` to its order. When another order takes its place the deck is
  // mounted afresh and starts at the first piece; otherwise its slide index would carry over to an
  // order that may have fewer pieces.
  return (
    <View testID="recent-order" style={styles.order}>
      {firstName ? <LargeTitle text={`${firstName},`} color={color} /> : null}
      <CardTitleRow
        title={string(texts.recentOrders)}
        color={color}
        onViewAll={() => openAccountTab(AccountTabId.Orders)}
      />
      <RecentOrder key={order.orderId} order={order} contentColor={color} />
    </View>
  );
}

/** What matters most to this shopper now: the store they are in, an order on its way, or else a greeting. */
export const ForYouHeader = memo(function ForYouHeader() {
  // The greeting goes by the hour, and which order is recent by the day.
  const [, drawAnew] = useReducer((count: number) => count + 1, 0);
  // The count itself is never read. It grows with each return, so the state differs and React has
  // to render again, which also works out the greeting and the recent order for the present time.
  useReturn(drawAnew);
  const color = useAppSelector(getHeaderColor);
  const isGuest = useAppSelector(getIsGuest);
  // Stays undefined for as long as there is no account, and the views below then leave the name
  // out.
  const firstName = useAppSelector((state) => getAccount(state)?.firstName);
  const isInStore = useAppSelector(getInStoreStatus);
  // A reload brings equal records.
  const order = useAppSelector((state) => findRecentOrder(getOrders(state)), isEqual);

  // The first match wins. A guest gets the greeting with the sign-in link, whatever else holds. A
  // member with a recent order gets the order, headed by their name unless they are in a store. A
  // member without one gets the greeting, or nothing when in a store.
  function getInfoContent() {
    if (isGuest) return <GuestGreeting color={color} />;
    if (order)
      return <OrderOnItsWay order={order} color={color} firstName={isInStore ? undefined : firstName} />;
    return isInStore ? null : <MemberGreeting firstName={firstName} color={color} />;
  }

  // The in-store part stands above the chosen content and doesn't replace it, so a guest in a
  // store sees both.
  return (
    <View style={styles.header}>
      {isInStore ? <AccountInStoreComponent contentColor={color} /> : null}
      {getInfoContent()}
    </View>
  );
});

const styles = StyleSheet.create({
  header: { paddingHorizontal: 20, paddingTop: 4 },
  greeting: { gap: 4, marginBottom: 32 },
  memberGreeting: { marginBottom: 28 },
  order: { marginBottom: 56 },
});
