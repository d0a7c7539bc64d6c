/*
 * Gathers what depends on the kind of purchase: the amounts on offer, the picture on top and the
 * accordion texts, along with the check of a typed amount. The functions keep no state and work
 * from the product and the settings handed to them. Missing settings are allowed for, since the
 * page can render before they load.
 */
import { donationNormalizer } from '@/commerce/normalizers/donationNormalizer';
import type { AmountPickerItem, GiftCardSettings } from '@/commerce/records/content';
import type { NormalizedProduct } from '@/commerce/records/product';
import {
  donationsDefaultAmounts,
  MAX_ADD_AMOUNT_VALUE,
  MIN_ADD_AMOUNT_VALUE,
  PGCDefaultAmounts,
  VGCDefaultAmounts,
} from '@/foundation/constants/commerce';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { convertStrFromHTML, decodeHTMLEntities, getStrBetweenHTMLTags } from '@/foundation/utils/html';

/** The e-gift card, and the one that goes by mail. */
export type GiftCartEnum = 'virtual' | 'traditional';

export type AmountKind = GiftCartEnum | 'donation';

const AMOUNT_STEP = 5;
const DEFAULT_AMOUNTS = { virtual: VGCDefaultAmounts, traditional: PGCDefaultAmounts };

/** The defaults stand in only until the site's settings have loaded. */
export function getAmounts(kind: AmountKind, giftCards?: GiftCardSettings): AmountPickerItem[] {
  // Donations use the built-in amounts even when the settings have loaded.
  if (kind === 'donation') return donationNormalizer(donationsDefaultAmounts);
  // Once settings exist, a card without amounts gets an empty list and not the defaults.
  return donationNormalizer(giftCards ? (giftCards[kind].amounts ?? []) : DEFAULT_AMOUNTS[kind]);
}

/** What is wrong with a typed amount, if anything. */
export function getAmountError(text: string): string | undefined {
  // The first failing check names the fault: '12.5' is refused for its point before the step is
  // looked at, '12' leaves 2 when divided by 5, and '25' goes on to the range. Empty text becomes
  // 0, which passes the first three checks and is left to the range check.
  const amount = Number(text);
  if (Number.isNaN(amount)) return string(keys.errors.amountCharacters);
  if (text.includes('.')) return string(keys.errors.amountDecimal);
  if (amount % AMOUNT_STEP !== 0) return string(keys.errors.amountModuloValue);
  // Both limits are themselves allowed.
  if (amount < MIN_ADD_AMOUNT_VALUE || amount > MAX_ADD_AMOUNT_VALUE) return string(keys.errors.amountRange);
  return undefined;
}

export function getTopImage(kind: AmountKind, product: NormalizedProduct, giftCards?: GiftCardSettings) {
  // A missing or empty address falls through to the bundled picture.
  const uri = kind === 'donation' ? product.imageGroups?.large?.[0]?.uri : giftCards?.[kind].image;
  return uri ? { uri } : assetsImages.PDPGiftCard;
}

export function getAccordionItems(kind: AmountKind, { short_description, description }: NormalizedProduct) {
  const section = (key: Parameters<typeof string>[0], detailsText = '') => ({
    title: string(key),
    detailsText,
  });
  if (kind === 'donation') {
    // Item ends become line breaks while the tags are still there to find; trim then drops a break
    // left after the last item.
    const text = convertStrFromHTML(short_description.replace(/<\/li>/g, '\n'));
    return [section(keys.giftCard.description, decodeHTMLEntities(text).trim())];
  }
  // Each item comes with a "#" that marks its end.
  const [redeem, assistance] =
    getStrBetweenHTMLTags(description, 'li')?.map((item) => item.slice(0, -1)) ?? [];
  // With fewer than two list items the missing text is undefined, and section turns it into an
  // empty string, so all three headings stay.
  return [
    section(keys.giftCard.description, short_description),
    section(keys.giftCard.redeem, redeem),
    section(keys.giftCard.needAssistance, assistance),
  ];
}
