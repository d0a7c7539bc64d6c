/*
 * Draws one store's card for a list of stores or for the store's own screen. `isShop` puts stock
 * and pick-up in place of the opening time, the details link and the visiting buttons, while
 * `isDetailsScreen` leaves out the name row and the links. The card holds no state: it takes the
 * store from its props and the personalised flag from the route, and makes two handlers, for
 * details and for directions, which its links and buttons share. The pick-up callbacks pass
 * straight through to `ShopButtons`.
 */
import { Image, Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { normalizeAddress, normalizePhone } from '@/commerce/address/normalizeAddress';
import type { NormalizedStore } from '@/commerce/records/store';
import { OpenTime } from '@/features/stores/OpenTime';
import { StoreLink } from '@/features/stores/StoreLink';
import { storeStyles } from '@/features/stores/storeStyles';
import type { FindStoreRouteData, FoundStore, PickUpCallbacks } from '@/features/stores/types';
import { toStoreDetails } from '@/foundation/destinations/stores';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { phoneLink } from '@/foundation/links/phoneLink';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { useRouteData } from '@/framework/navigator/routeHooks';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { linking } from '@/platform/linking/linking';
import { ShopButtons } from './ShopButtons';
import { StockStatus } from './StockStatus';
import { StoreHours } from './StoreHours';
import { VisitButtons } from './VisitButtons';

interface Props extends PickUpCallbacks {
  storeInfo: FoundStore;
  /** Tells the store's stock and offers pick-up, in place of directions and saving. */
  isShop?: boolean;
  /** Without the name and the links, which that screen has of its own. */
  isDetailsScreen?: boolean;
  /**
   * Applied after the card's own style, so it can override the side margins or the top line.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Called with this card's store, from the link on a shop card and from the left button on the
   * others.
   */
  handlePressGetDirections: (store: NormalizedStore) => void;
}

/** The card of one store. */
export function ResultStoreItem({ storeInfo: store, isShop, isDetailsScreen, ...props }: Props) {
  const navigator = useNavigator();
  // Belongs to the route and not to the store, so every card on the screen gets the same value.
  // The warning it raises appears only where the product is available, because there the shopper
  // would expect the pick-up that `ShopButtons` withholds for a personalised item.
  const { productVariantPersonalized } = useRouteData<FindStoreRouteData>();
  // Normalised once, so the text shown, the hint read aloud and the number dialled agree. An empty
  // result leaves the phone link out.
  const phone = normalizePhone(store.phone);

  // `toStoreDetails` gives the arguments for `open` as a list, hence the spread. Only the id goes
  // along, not the store itself.
  const openDetails = () => navigator.open(...toStoreDetails(store.id));
  const getDirections = () => props.handlePressGetDirections(store);

  // Parts without a value are left out. The `!!` is needed for values such as 0 or an empty
  // string: `0 && ...` gives 0, which React Native would try to draw as bare text outside a `Text`
  // and fail, whereas `!!0` gives false and draws nothing. A store at radius 0 therefore shows no
  // distance.
  return (
    <View role="group" aria-label={store.name} style={[styles.card, props.containerStyle]}>
      {isDetailsScreen ? (
        !!store.radius && (
          <Text style={storeStyles.text}>{string(keys.chooseYourStore.away, { radius: store.radius })}</Text>
        )
      ) : (
        <View style={styles.nameRow}>
          <View style={styles.fill}>
            {isShop && store.product && <StockStatus {...store.product} />}
            <Pressable role="link" onPress={openDetails}>
              <Text style={[storeStyles.heading, styles.name]}>{store.name}</Text>
            </Pressable>
          </View>
          {!!store.radius && (
            <Text style={[storeStyles.text, storeStyles.secondary]}>
              {string(keys.stores.radiusValue, { value: store.radius })}
            </Text>
          )}
        </View>
      )}
      {!isShop && <OpenTime time={store.openTime} />}
      <Text style={storeStyles.text}>{normalizeAddress(store.address)}</Text>
      {!!phone && (
        <StoreLink
          aria-label={string(keys.accessibilityLabels.storePhoneNumber)}
          accessibilityHint={phone}
          text={phone}
          onPress={() => linking.openURL(phoneLink(phone)).catch(logError)}
        />
      )}
      {store.product?.available && productVariantPersonalized && (
        <View style={styles.warning}>
          <Image source={assetsImages.warning} resizeMode="contain" style={styles.warningIcon} />
          <Text style={[storeStyles.text, storeStyles.secondary, styles.fill]}>
            {string(keys.pdp.personalizedItemsNotEligiblePickUp)}
          </Text>
        </View>
      )}
      {!isDetailsScreen && (
        <View style={styles.links}>
          {!!store.openHours && <StoreHours openHours={store.openHours} />}
          <StoreLink
            text={string(isShop ? keys.stores.directions : keys.stores.storeDetails)}
            accessibilityHint={store.name}
            dtActionName={isShop ? undefined : string(keys.dtCustomActions.storeDetails)}
            onPress={isShop ? getDirections : openDetails}
          />
        </View>
      )}
      <View style={styles.buttons}>
        {isShop ? (
          <ShopButtons
            store={store}
            onShowReceivedModal={props.onShowReceivedModal}
            pickUpInStore={props.pickUpInStore}
          />
        ) : (
          <VisitButtons store={store} isDetailsScreen={isDetailsScreen} onGetDirections={getDirections} />
        )}
      </View>
    </View>
  );
}

/**
 * `fill` gives the name all the width that the distance leaves, so a long name wraps instead of
 * pushing the distance off the card. `buttons` must stay a row, because the two buttons share its
 * width through their own `flex`.
 */
const styles = StyleSheet.create({
  card: {
    gap: 6,
    marginHorizontal: 20,
    paddingVertical: 24,
    borderTopWidth: 1,
    borderColor: palette.separatorPrimary,
  },
  fill: { flex: 1 },
  nameRow: { flexDirection: 'row', alignItems: 'baseline', gap: 12 },
  name: { fontSize: textSize.heading },
  warning: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 6 },
  warningIcon: { width: 14, height: 14 },
  links: { flexDirection: 'row', flexWrap: 'wrap', gap: 24, marginTop: 8 },
  buttons: { flexDirection: 'row', marginTop: 14 },
});
