/*
 * Shows the monogramming row of a product page, with a summary of the monogram already applied,
 * and opens the monogramming screen on a press. The eligible variants drive both: the summary
 * keeps those marked as personalized, and the press sends the whole list. What the shopper settles
 * on that screen comes back through a callback that writes it to the shared selection, from which
 * the next render builds a new summary.
 */
import { compact } from 'es-toolkit/array/compact';
import { StyleSheet, Text } from 'react-native';
import { personalizationEngagedAnalyticsEvent } from '@/analytics/events/product';
import { getVariantOptionValue } from '@/commerce/products/variants';
import type { ProductVariant } from '@/commerce/records/product';
import { OptionIDs, type Personalization } from '@/commerce/records/selection';
import { Link } from '@/components/Link/Link';
import {
  getAvailableMultiSelectedVariants,
  isPersonalizationOffered,
  isSoldInQuantities,
} from '@/features/product/ProductPage/selection/selectionRules';
import type { ProductSelection } from '@/features/product/ProductPage/selection/useProductSelection';
import type { PersonalizedProducts, Selection } from '@/features/product/ProductPage/types';
import {
  FITTED_SHEET_SIZE_OPTION,
  MONOGRAMMING_INITIALS_CUSTOM_FIELD,
} from '@/foundation/constants/lineAttributes';
import { CTA_DEBOUNCE_TIMEOUT } from '@/foundation/constants/timing';
import { toMonogramming } from '@/foundation/destinations/product';
import { useDebouncedCallback } from '@/foundation/hooks/useDebouncedCallback';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { useNavigator } from '@/framework/navigator/useNavigator';

const isFittedSheet = (variant: ProductVariant) =>
  getVariantOptionValue(variant, OptionIDs.secondarysize) === FITTED_SHEET_SIZE_OPTION;

/** The chosen variants that can carry a monogram. */
function getEligibleVariants(selection: Selection): ProductVariant[] {
  // A product sold one at a time gives a list of one variant, or an empty one before a choice, so
  // callers treat both kinds of product alike.
  if (!isSoldInQuantities(selection)) return selection.selectedVariant ? [selection.selectedVariant] : [];
  const chosen = getAvailableMultiSelectedVariants(selection);
  return selection.isSheetingTemplate ? chosen.filter((variant) => !isFittedSheet(variant)) : chosen;
}

/** What the monogram says and looks like and, of towels and sheets, which of them have it. */
function getMonogramText(selection: ProductSelection): string | undefined {
  // Before any option is chosen there is no options object, and the empty default keeps the
  // lookups by id below from throwing.
  const { selectedProduct, selectedPersonalizeOptions: chosen = {}, personalizedProducts } = selection;
  // Starts from the eligible variants, so one marked earlier but no longer chosen is left out of
  // the summary.
  const items = getEligibleVariants(selection).filter(({ id }) => personalizedProducts[id]);
  if (items.length === 0) return undefined;
  // Turns each chosen value id into its display name. An option without a choice gives undefined,
  // which compact drops below.
  const looks = selectedProduct.additionalOptions?.map(
    ({ id, values }) => values.find((value) => value.id === chosen[id])?.name,
  );
  const { primarysize, secondarysize } = OptionIDs;
  // Sheets are told apart by their secondary size, the same option that marks a fitted sheet, and
  // other products by their primary one.
  const sizeId = selection.isSheetingTemplate ? secondarysize : primarysize;
  // This is false for a product sold one at a time, and compact drops it, so no size is named
  // there.
  const sizes = isSoldInQuantities(selection) && items.map((item) => getVariantOptionValue(item, sizeId));
  // Flattening puts initials, names and sizes in one list in that order. Initials ABC, names Navy
  // and undefined, and sizes false become ABC, Navy, undefined, false, and compact leaves "ABC,
  // Navy".
  const texts = compact([chosen[MONOGRAMMING_INITIALS_CUSTOM_FIELD], looks, sizes].flat());
  return `${string(keys.cart.monogrammed)}: ${texts.join(', ')}`;
}

interface Props {
  selection: ProductSelection;
  /** Called in place of opening the screen when nothing is chosen that can be monogrammed. */
  askForSize: () => void;
  closeSwatchModal?: () => void;
}

/** Opens the monogramming screen for the chosen variants, where the product offers it. */
export function PersonalizationCta({ selection, askForSize, closeSwatchModal }: Props) {
  const { selectedProduct } = selection;
  const navigator = useNavigator();

  // The summary needs both parts: the options say what the monogram looks like, the statuses which
  // variants carry it. Setting one alone would leave it stale or absent.
  const onApplyPersonalizeOptions = (options: Personalization, statuses: PersonalizedProducts) => {
    selection.setPersonalizeOptions(options);
    selection.setPersonalizedProductsStatuses(statuses);
  };

  const openMonogramming = () => {
    const selectedVariants = getEligibleVariants(selection);
    // This comes before the analytics event, so a press that only leads to the size request is not
    // counted as an engagement.
    if (selectedVariants.length === 0) return askForSize();

    personalizationEngagedAnalyticsEvent(
      selectedProduct,
      selectedVariants.map(({ id }) => id),
    );
    void navigator.open(
      ...toMonogramming({
        onApplyPersonalizeOptions,
        personalizedProducts: selection.personalizedProducts,
        productData: selectedProduct,
        selectedPersonalizeOptions: selection.selectedPersonalizeOptions,
        selectedVariants,
        isMultiSelectedVariantsProduct: isSoldInQuantities(selection),
        isSheetingTemplate: selection.isSheetingTemplate,
      }),
    );
    // Runs right after the navigation is started, without waiting for it to finish.
    closeSwatchModal?.();
  };
  // This hook has to stay above the early return below, since React needs the same hooks in the
  // same order on every render.
  const onPress = useDebouncedCallback(openMonogramming, CTA_DEBOUNCE_TIMEOUT, 'first');

  // An offer alone is not enough: without at least one additional option there is nothing to set
  // on the screen, and the row is left out.
  if (!isPersonalizationOffered(selection) || !selectedProduct.additionalOptions?.length) return null;
  const monogram = getMonogramText(selection);
  return (
    <Link
      icon={assetsImages.monogrammingIcon}
      title={string(keys.pdp.personalizationCtaTitle)}
      onPress={onPress}
    >
      {monogram && <Text style={styles.monogram}>{monogram}</Text>}
    </Link>
  );
}

const styles = StyleSheet.create({ monogram: fontStyle('small') });
