/*
 * Keeps the state of the monogram form and turns it into the result that the product page
 * receives. Ticked items and option choices are React state, the initials are a Formik field, and
 * the three meet in onSubmit. Apply goes through handleClickApply, which checks the items first
 * and then lets Formik validate the initials before submitting. A successful submit calls the
 * page's callback and closes the screen.
 */
import { compact } from 'es-toolkit/array/compact';
import { useFormik } from 'formik';
import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { string as text } from 'yup';
import type { ProductAdditionalOption } from '@/commerce/records/product';
import { MONOGRAMMING_INITIALS_CUSTOM_FIELD } from '@/foundation/constants/lineAttributes';
import type { MonogrammingRouteData } from '@/foundation/destinations/product';
import { keys, string } from '@/foundation/i18n/i18n';
import { defineSchema } from '@/foundation/validation/fieldRules';
import { useCloseScreen } from '@/platform/navigation/useCloseScreen';
import { getInitialsConfig } from './embroidery';
import { findMonogramOptions, getInitialOptionValue, type OptionValue } from './monogramRules';

const validationSchema = defineSchema({
  initials: text().required(string(keys.monogramming.enterInitialsValue)),
});

/** The monogram being put together. It starts from the one that was last applied. */
export function useMonogram(page: MonogrammingRouteData) {
  const { selectedVariants, personalizedProducts, selectedPersonalizeOptions: applied = {} } = page;
  const options = findMonogramOptions(page.productData);
  const itemIds = selectedVariants.map(({ id }) => id);
  // Items that already carry a monogram. They start ticked, and they decide whether Apply may go
  // ahead with none ticked.
  const appliedIds = itemIds.filter((id) => personalizedProducts[id]);

  const closeScreen = useCloseScreen();
  const frame = useRef<ScrollView>(null);
  const [chosen, setChosen] = useState(applied);
  // A single item starts ticked, since there is nothing to choose between.
  const [tickedIds, setTickedIds] = useState(itemIds.length === 1 ? itemIds : appliedIds);
  const [showErrorMessage, setShowErrorMessage] = useState(false);

  const form = useFormik({
    initialValues: { initials: applied[MONOGRAMMING_INITIALS_CUSTOM_FIELD] ?? '' },
    validationSchema,
    onSubmit({ initials }) {
      // An option that the product lacks is skipped, while one whose chosen value is gone is sent
      // with a blank id.
      const choices = compact(Object.values(options)).map((option) => [
        option.id,
        getInitialOptionValue(option, chosen)?.id ?? '',
      ]);
      // Each selected item gets a true or false, so the page also learns which ones to clear. The
      // initials are capitalised again because the field may not have been blurred before Apply.
      page.onApplyPersonalizeOptions(
        { ...Object.fromEntries(choices), [MONOGRAMMING_INITIALS_CUSTOM_FIELD]: initials.toUpperCase() },
        Object.fromEntries(itemIds.map((id) => [id, tickedIds.includes(id)])),
      );
      void closeScreen();
    },
  });

  function pickerOf(option: ProductAdditionalOption | undefined, onChange?: () => void) {
    // No picker means no section on the form, so an option without values isn't shown as an empty
    // row.
    if (!option?.values.length) return undefined;
    const onChoose = ({ id }: OptionValue) => {
      // Copies the other choices along; the new id replaces just this option's entry.
      setChosen({ ...chosen, [option.id]: id });
      onChange?.();
    };
    return { values: option.values, active: getInitialOptionValue(option, chosen), onChoose };
  }

  async function handleClickApply() {
    // Applying with nothing ticked is how an earlier monogram is taken off.
    if (appliedIds.length === 0 && tickedIds.length === 0) {
      setShowErrorMessage(true);
      // The item error is shown in the first section, which may be scrolled out of view.
      frame.current?.scrollTo({ y: 0, animated: true });
      return;
    }
    // The initials are the last section. The submit below then fails validation and puts its error
    // there, so this scroll brings it into sight.
    if (!form.values.initials) frame.current?.scrollToEnd({ animated: true });
    await form.submitForm();
  }

  // Choosing a style resets the form, because initials typed for a three-letter style may not suit
  // a one-letter one. The reset clears the touched mark along with the text, so the required error
  // doesn't appear straight away. The length limit and the rule are worked out from the active
  // style on each render and so change with it.
  return {
    frame,
    form,
    tickedIds,
    showErrorMessage,
    toggleItem(id: string) {
      // Removes the id if it is there and appends it if not, so an id isn't listed twice and the
      // count behind the price stays right.
      setTickedIds(tickedIds.includes(id) ? tickedIds.filter((each) => each !== id) : [...tickedIds, id]);
      setShowErrorMessage(false);
    },
    color: pickerOf(options.color),
    placement: pickerOf(options.placement),
    style: pickerOf(options.style, () => form.resetForm({ values: { initials: '' } })),
    ...getInitialsConfig(getInitialOptionValue(options.style, chosen)),
    handleClickApply,
  };
}
