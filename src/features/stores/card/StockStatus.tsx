/*
 * Tells whether the goods are in stock at a store, when they can be picked up and, for several
 * items, how many of them. The item count is optional: with it, the out-of-stock form gains a line
 * and the in-stock form gains a link to the list of available items.
 */
import { StyleSheet, Text, View } from 'react-native';
import { StoreLink } from '@/features/stores/StoreLink';
import { storeStyles } from '@/features/stores/storeStyles';
import type { StoreAvailability } from '@/features/stores/types';
import { toFindStoreAvailable } from '@/foundation/destinations/stores';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontTextMedium } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { useNavigator } from '@/framework/navigator/useNavigator';

/**
 * Uses the device's own clock and time zone. At 13:59 the hour is 13 and the answer is true; at
 * 14:00 it is false. It is asked during render, so a card left on screen past two o'clock keeps
 * its old promise until something renders it again.
 */
const isBefore2PM = () => new Date().getHours() < 14;

/** Whether, when and how much of what the shopper has in hand can be picked up. */
export function StockStatus({ available, itemsAvailable }: StoreAvailability) {
  const navigator = useNavigator();

  // Returns before any promise about time is made. `secondary` stands last in the styles so that
  // it wins over the success colour in `status`.
  if (!available) {
    return (
      <View style={styles.lines}>
        <Text style={[storeStyles.text, styles.status, storeStyles.secondary]}>
          {string(keys.stores.outStock)}
        </Text>
        {itemsAvailable && <Text style={storeStyles.text}>{string(keys.stores.noItemsAvailablePickUp)}</Text>}
      </View>
    );
  }

  const { orderBy2PM, pickupTomorrow } = keys.stores.stockMessage;
  // The count's text is trimmed at its end because `columnGap` already separates the link from the
  // words after it, and a trailing space would be underlined.
  return (
    <View style={styles.lines}>
      <Text style={[storeStyles.text, styles.status]}>{string(keys.stores.inStock)}</Text>
      <Text style={storeStyles.text}>{string(isBefore2PM() ? orderBy2PM : pickupTomorrow)}</Text>
      {itemsAvailable && (
        <View style={styles.count}>
          <StoreLink
            aria-label={string(keys.accessibilityLabels.viewAvailableItemsInStore)}
            text={string(keys.stores.itemsCount, {
              current: itemsAvailable.current,
              total: itemsAvailable.total,
            }).trimEnd()}
            onPress={() => navigator.open(...toFindStoreAvailable({ products: itemsAvailable.items }))}
          />
          <Text style={storeStyles.text}>{string(keys.stores.itemsAvailablePickUp)}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { gap: 2, marginBottom: 8 },
  status: { fontFamily: fontTextMedium, color: palette.textSuccess },
  count: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4 },
});
