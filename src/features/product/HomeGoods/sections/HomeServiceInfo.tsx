/*
 * Shows a delivery note when one applies, then the ways to get in touch: booking an appointment,
 * live chat and a phone number. The note is worked out from the product's category and the
 * variant's ship method, while the phone number comes from the store's product content. Contact is
 * offered whether or not there is a note.
 */
import { StyleSheet, Text, View } from 'react-native';
import { getFormattedPhoneNumber } from '@/commerce/products/home/getFormattedPhoneNumber';
import type { HomeCategoryFlags } from '@/commerce/records/product';
import { BookAnAppointment } from '@/features/appointment/BookAnAppointment';
import { LiveChat } from '@/features/liveChat/LiveChat';
import { homeStyles } from '@/features/product/HomeGoods/homeStyles';
import { TextLink } from '@/features/product/HomeGoods/TextLink';
import { pdpStyles } from '@/features/product/ProductPage/pdpStyles';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { phoneLink } from '@/foundation/links/phoneLink';
import { linking } from '@/platform/linking/linking';
import { BalancedText } from '@/platform/text/BalancedText';
import { useAppSelector } from '@/state/hooks';
import { getProductContentSelector } from '@/state/selectors/product';

interface Props {
  /**
   * Lighting and rugs are the flags that matter here.
   */
  kind: HomeCategoryFlags;
  /** The chosen variant's, once its details are there. */
  shipMethod?: string;
}

/**
 * The category is checked before the ship method, so a rug whose variant ships as `WHITE GLOVES`
 * still gets the fast and free note.
 */
function getDeliveryNote({ kind, shipMethod }: Props): string | undefined {
  if (kind.isHomeLighting || kind.isHomeRugs) return string(keys.pdp.fastAndFreeShippingDelivery);
  // The comparison is exact, including case. For other categories an absent ship method means no
  // note, so the white glove note can appear late, when the variant's details arrive.
  return shipMethod === 'WHITE GLOVES' ? string(keys.pdp.whiteGloveShippingDelivery) : undefined;
}

/** How the piece is delivered, and the ways to a design consultant. */
export function HomeServiceInfo(props: Props) {
  // An empty or missing number hides the whole call row. The raw value feeds both the formatted
  // text and the phone link, so the formatting never reaches the dialler link.
  const { homeCSPhoneNumber } = useAppSelector(getProductContentSelector);
  const deliveryNote = getDeliveryNote(props);

  return (
    <>
      {deliveryNote && (
        <View style={pdpStyles.fastShippingWrap}>
          <Text style={pdpStyles.fastShippingText}>{deliveryNote}</Text>
        </View>
      )}
      <View style={styles.service}>
        <BalancedText role="heading" style={[homeStyles.heading, homeStyles.centered]}>
          {string(keys.pdp.homeServiceInfo.title)}
        </BalancedText>
        <BalancedText style={[homeStyles.body, homeStyles.centered]}>
          {string(keys.pdp.homeServiceInfo.description)}
        </BalancedText>
        <BookAnAppointment hideTitle />
        <LiveChat inline />
        {!!homeCSPhoneNumber && (
          <View style={styles.call}>
            <Text style={homeStyles.capitals}>{string(keys.pdp.orCall)}</Text>
            <TextLink
              text={getFormattedPhoneNumber(homeCSPhoneNumber)}
              style={homeStyles.capitals}
              onPress={() => linking.openURL(phoneLink(homeCSPhoneNumber)).catch(logError)}
            />
          </View>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  service: { gap: 16, paddingHorizontal: 20, paddingVertical: 40 },
  call: { flexDirection: 'row', justifyContent: 'center', gap: 6 },
});
