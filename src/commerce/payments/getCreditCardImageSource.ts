/*
 * Looks up a card network's logo in a fixed table; an unlisted type gives undefined.
 */
import { PaymentCardType } from '@/foundation/constants/PaymentCardType';
import { assetsImages } from '@/foundation/theme/images/assetsImages';

/**
 * The key type admits undefined, so a card without a type needs no check before the lookup.
 */
const LOGOS = new Map<string | undefined, typeof assetsImages.visaCard>([
  [PaymentCardType.amex, assetsImages.amexCard],
  [PaymentCardType.masterCard, assetsImages.masterCard],
  [PaymentCardType.visa, assetsImages.visaCard],
  [PaymentCardType.discover, assetsImages.discoverCard],
]);

/** The card network's logo. Other networks are shown without one. */
export const getCreditCardImageSource = (cardType?: string) => LOGOS.get(cardType);
