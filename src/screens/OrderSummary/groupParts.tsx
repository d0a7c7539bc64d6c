/*
 * Provides the building blocks that the order summary layouts share: a titled section for each
 * delivery group, a tracking button, and a list of lines that closes with their address.
 * `DeliveryGroups` decides which sections exist and leaves their content to the caller's
 * `renderGroup`. `LinesWithAddress` receives all the groups beside its own lines, because whether
 * it shows an address depends on another group.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Text, View } from 'react-native';
import { trackPackageSDDAnalyticsEvent } from '@/analytics/events/orders';
import type { OrderDetailLine } from '@/commerce/wire/orderHistory';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import type { GroupKey, OrderDeliveryGroups } from '@/features/orders/deliveryGroups';
import { OrderFact } from '@/features/orders/OrderFact';
import { OrderShippingAddress } from '@/features/orders/OrderSummary/OrderShippingAddress';
import { ProductShortInfo } from '@/features/orders/OrderSummary/ProductShortInfo';
import { getShipmentGroupTitle } from '@/features/orders/orderTexts';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { linking } from '@/platform/linking/linking';
import { filledGroups } from './summaryRules';
import { summaryStyles } from './summaryStyles';

interface DeliveryGroupsProps {
  groups: OrderDeliveryGroups;
  /**
   * Called only for groups with at least one line, so an implementation need not handle an empty
   * group.
   */
  renderGroup: (key: GroupKey) => ReactNode;
}

/** A titled section for each group that has lines. */
export const DeliveryGroups = ({ groups, renderGroup }: DeliveryGroupsProps) =>
  filledGroups(groups).map((key) => (
    <View key={key} role="region" aria-label={getShipmentGroupTitle(key)} style={summaryStyles.section}>
      <Text role="heading" style={summaryStyles.title}>
        {getShipmentGroupTitle(key)}
      </Text>
      {renderGroup(key)}
    </View>
  ));

export function TrackPackageButton({ url, groupKey }: { url: string; groupKey: GroupKey }) {
  function handleNavToTracking() {
    // Only same-day tracking is reported here. The event is not awaited, so the link opens without
    // waiting for it.
    if (groupKey === 'sameDay') void trackPackageSDDAnalyticsEvent();
    // A link that fails to open is passed to `logError` instead of becoming an unhandled
    // rejection.
    return linking.openURL(url).catch(logError);
  }

  return (
    <CTAButton
      type={CTAButtonTypes.secondary}
      text={string(keys.account.accountOrders.trackPackage)}
      handleOnPress={handleNavToTracking}
    />
  );
}

/**
 * The two picked props are handed on to `ProductShortInfo` through `lineProps`, and their types
 * follow that component.
 */
interface LinesProps extends Pick<ComponentProps<typeof ProductShortInfo>, 'clickable' | 'orderStatus'> {
  lines: OrderDetailLine[];
  groupKey: GroupKey;
  groups: OrderDeliveryGroups;
}

/** Lines with their statuses, and where they go. */
export function LinesWithAddress({ lines, groupKey, groups, ...lineProps }: LinesProps) {
  // The same address follows in the shipping group.
  const isRepeated = groupKey === 'sameDay' && groups.ship.length > 0;
  // The first line's address stands for all the lines passed in. When a group is split into
  // parcels, each parcel therefore closes with its own address. With no lines the result is
  // undefined and no address is drawn.
  const address = isRepeated ? undefined : lines[0]?.shippingAddress;

  return (
    <>
      {lines.map((line) => (
        <View key={line.itemId}>
          <OrderFact label={string(keys.order.shipmentStatus)} value={line.status} />
          <ProductShortInfo {...lineProps} product={line} showCancelled />
        </View>
      ))}
      {address && <OrderShippingAddress address={address} shipmentType={groupKey} />}
    </>
  );
}
