/*
 * Holds the address and radius of a store search, checks them and passes them on when they are
 * valid. Submitting starts the search and then adds the address to the stored history. That
 * history shows under the form while the address field has focus, and a press on an entry fills
 * the field without searching. The pin in the field is a second way out: it hands over the radius
 * alone and passes by the address and its checks.
 */
import { useFormik } from 'formik';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import * as yup from 'yup';
import { findInStoreSearchAnalyticsEvent } from '@/analytics/events/stores';
import { bopisRadius } from '@/commerce/address/normalizeAddress';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { FormTextInput } from '@/components/FormTextInput/FormTextInput';
import { formikField } from '@/components/FormTextInput/formikField';
import { SelectPickerField } from '@/components/SelectPickerField/SelectPickerField';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { errorMessages } from '@/foundation/validation/errorMessages';
import { defineSchema } from '@/foundation/validation/fieldRules';
import { addressStoreRegex } from '@/foundation/validation/patterns';
import { keyboard } from '@/platform/keyboard/keyboard';
import { useTextGrowth } from '@/platform/text/useTextGrowth';
import { DefaultFindStoreFields } from '@/state/bopis/bopisReducer';
import type { FindStoreFields } from '@/state/types';
import { SearchHistory } from './SearchHistory';
import { useSearchHistory } from './useSearchHistory';

/**
 * Formik calls this function when it validates, so the messages are looked up then and not when
 * the module loads. The trim serves the checks alone: "1234 " is measured as 4 characters and
 * fails the minimum of 5, yet onSubmit receives the values as typed.
 */
const generateFormSchema = () =>
  defineSchema({
    radius: yup.string().required(string(keys.errors.required)),
    address: yup
      .string()
      // A keyboard's suggestion ends in a blank.
      .trim()
      .min(5, errorMessages.zipCodeMin)
      .matches(
        addressStoreRegex,
        string(keys.errors.addressStore, { value: string(keys.stores.find.address) }),
      )
      .required(string(keys.errors.required)),
  });

/** How wide the longest distance is. */
const DISTANCE_WIDTH = 70;

interface Props {
  customerId?: string;
  isLoading: boolean;
  handleSubmit: (values: FindStoreFields) => void;
  /**
   * Takes just the radius, as the place comes from the device. It is called without the form's
   * validation.
   */
  handleLocationPress: (radius: string) => unknown;
}

/** Asks where, and how far around, to look for stores. */
export function FindStoresForm({ customerId, isLoading, handleSubmit, handleLocationPress }: Props) {
  const { history, remember } = useSearchHistory();
  // Tracks focus of the address field for two things: whether the history is shown and which size
  // the icon has.
  const [isFocused, setFocused] = useState(false);

  const form = useFormik<FindStoreFields>({
    initialValues: DefaultFindStoreFields,
    validationSchema: generateFormSchema,
    // Runs only once the schema has passed. The search is started before the history is saved, so
    // it does not wait for storage; the returned promise lets Formik count the submission as
    // running until the address is stored.
    onSubmit(values) {
      findInStoreSearchAnalyticsEvent(values.address, values.radius, customerId);
      keyboard.dismiss();
      handleSubmit(values);
      return remember(values.address);
    },
  });
  const address = formikField(form, 'address');
  const growth = useTextGrowth(DISTANCE_WIDTH);
  // Both fields widen by the same growth. At 0 they need at least 120 and the radius stops at 150;
  // at a growth of 30 that becomes 150 and 180. Once the two minimums and the gap of 10 no longer
  // fit side by side, the row wraps.
  const minWidth = 120 + growth;

  function handlePressSearch(chosen: string) {
    keyboard.dismiss();
    // Closes the history by hand and does not count on a blur to do it, since the rows are set up
    // to leave the focus in the field.
    setFocused(false);
    void form.setFieldValue('address', chosen);
  }

  return (
    <View style={styles.form}>
      <View style={styles.fields}>
        <FormTextInput
          {...address}
          isClearable
          clearKeepsKeyboard
          title={string(keys.stores.find.address)}
          returnKeyType="done"
          iconUrl={assetsImages.pointerIcon}
          iconAccessibilityLabel={string(keys.accessibilityLabels.storeZipCodeLocation)}
          iconPress={() => handleLocationPress(form.values.radius)}
          imageStyles={!isFocused && styles.pointer}
          containerStyles={[styles.address, { minWidth }]}
          onFocus={() => setFocused(true)}
          onBlur={() => {
            setFocused(false);
            // This handler replaces the onBlur that came with the spread of address above, so it
            // has to pass the call on; without it the form would not hear that the field was left.
            address.onBlur();
          }}
        />
        <SelectPickerField
          formFieldName="radius"
          title={string(keys.stores.find.radius)}
          accessibilityLabel={string(keys.accessibilityLabels.storeRadiusPicker)}
          items={bopisRadius}
          selectedValue={form.values.radius}
          setFormField={form.setFieldValue}
          containerStyles={[styles.radius, { minWidth, maxWidth: 150 + growth }]}
        />
      </View>
      <CTAButton text={string(keys.stores.find.search)} loading={isLoading} handleOnPress={form.submitForm} />
      {isFocused && history.length > 0 && (
        <SearchHistory history={history} typed={address.value} onPress={handlePressSearch} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Over the results, which the history hangs into.
  form: { zIndex: 1, marginHorizontal: 20, marginTop: 20, marginBottom: 30 },
  // Larger text puts the fields under each other.
  fields: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10 },
  address: { flex: 1, width: 'auto' },
  radius: { width: '44%' },
  pointer: { width: 20, height: 20 },
});
