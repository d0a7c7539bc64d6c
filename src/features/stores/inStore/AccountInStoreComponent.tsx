/*
 * Builds the panel a shopper sees inside a store: a welcome, the store's name and hours, a link to
 * its details, the personal code and a card that leads to the scanner. It reads the store id, the
 * loaded store details and the account from app state, and each piece appears only if its data is
 * there. The id and the details are held apart, so the details are used only when they belong to
 * the current id. The host decides through two props on the text colour and on whether the
 * personal parts are shown.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { OpenTime } from '@/features/stores/OpenTime';
import { StoreLink } from '@/features/stores/StoreLink';
import { storeStyles } from '@/features/stores/storeStyles';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { toScanner } from '@/foundation/destinations/browsing';
import { toCheckInQRCode, toStoreDetails } from '@/foundation/destinations/stores';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { BalancedText } from '@/platform/text/BalancedText';
import { useAppSelector } from '@/state/hooks';
import { getAccount, getIsLoggedIn } from '@/state/selectors/account';
import { getCurrentStoreDetails, getStoreId, toStoreId } from '@/state/selectors/inStore';
import { type PromoCard, StoreEventsPromoComponent } from './StoreEventsPromoComponent';

const texts = keys.account.inStore;

/**
 * Built once when the module loads, so its texts and image are those of that moment and are not
 * looked up again on a render. The constant also gives the promo component the same list on every
 * render.
 */
const SCAN_CARDS: PromoCard[] = [
  {
    id: '1',
    title: string(texts.addProducts),
    subtitle: string(texts.scanBarcodes),
    image: assetsImages.inStoreWishlistCard,
    location: getBrandObject({ vevozadurodu: toScanner()[0], tamsel: undefined }),
  },
];

interface Props {
  /** For all its texts, on a dark page. */
  contentColor?: string;
  /** The Stores tab leaves out the welcome and the personal code. */
  isStoreFinder?: boolean;
}

/** What the app offers inside a store. Its host keeps 20 clear at both sides. */
export function AccountInStoreComponent({ contentColor, isStoreFinder }: Props) {
  const navigator = useNavigator();
  // The id alone is enough for the details link. After a move from store A to store B the name and
  // hours of A are held back at once, while the link already leads to B.
  const storeId = useAppSelector(getStoreId);
  const loadedStore = useAppSelector(getCurrentStoreDetails);
  const isLoggedIn = useAppSelector(getIsLoggedIn);
  // Selects the name and not the whole account, so other changes to the account do not render the
  // panel again.
  const firstName = useAppSelector((state) => getAccount(state)?.firstName);

  // The details of a store stay behind when the shopper leaves it.
  const store = toStoreId(loadedStore?.id) === storeId ? loadedStore : undefined;
  // Without a colour this is false, which React Native skips in a style array, so the texts keep
  // their own colours. It comes last in those arrays because a later style wins.
  const tint = !!contentColor && { color: contentColor };

  // The code button needs both a login and a host other than the Stores tab, whereas the welcome
  // needs only the latter and falls back on a general title when no first name is known. OpenTime
  // is rendered even without a store and then gets undefined as its time.
  return (
    <View style={styles.panel}>
      {!isStoreFinder && (
        <Text style={[storeStyles.heading, tint]}>
          {firstName ? string(texts.welcomeTitle, { title: firstName }) : string(keys.welcome.title)}
        </Text>
      )}
      {!!store?.name && (
        <Text role="heading" style={[storeStyles.largeTitle, tint]}>
          {store.name}
        </Text>
      )}
      <OpenTime time={store?.openTime} style={tint} />
      {!!storeId && (
        <StoreLink
          text={string(texts.detailsTitle)}
          onPress={() => navigator.open(...toStoreDetails(storeId))}
          style={styles.details}
          textStyle={tint}
        />
      )}
      {!isStoreFinder && isLoggedIn && (
        <>
          <CTAButton
            icon={assetsImages.qrCode}
            iconStyle={styles.codeIcon}
            text={string(texts.codeButtonTitle)}
            handleOnPress={() => navigator.open(...toCheckInQRCode())}
            style={styles.codeButton}
          />
          <BalancedText style={[storeStyles.text, styles.codeDescription, tint]}>
            {string(texts.codeDescription)}
          </BalancedText>
        </>
      )}
      <StoreEventsPromoComponent
        title={string(texts.scanBarcodes)}
        storeEventsPromosList={SCAN_CARDS}
        contentColor={contentColor}
        containerStyle={styles.cards}
      />
    </View>
  );
}

/**
 * The cards run from edge to edge: their side margins of -20 take back the 20 that the host keeps
 * clear. A host with another inset would need other values here. The 80 below the panel is room
 * after the last card.
 */
const styles = StyleSheet.create({
  panel: { marginBottom: 80 },
  details: { alignSelf: 'flex-start', marginTop: 16 },
  codeButton: { marginTop: 30 },
  codeIcon: { tintColor: palette.textButtonLabelPrimary },
  codeDescription: { marginTop: 16, fontSize: textSize.lead, lineHeight: 22, textAlign: 'center' },
  cards: { marginTop: 40, marginBottom: 0, marginLeft: -20, marginRight: -20 },
});
