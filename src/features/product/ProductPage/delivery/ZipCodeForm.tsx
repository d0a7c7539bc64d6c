/*
 * Asks for a zip code, typed or taken from the device's location, and hands it to
 * `handleSubmitZipCode`. Formik validates before submitting, so the handler gets only codes that
 * pass the schema. A rejection is caught here and remembered together with the code that caused
 * it, and the message shows as long as the field holds that same code.
 */
import { useFormik } from 'formik';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { submitZipCodeSDDAnalyticsEvent } from '@/analytics/events/product';
import { isRefusal } from '@/commerce/client/errors';
import { getZipCodeByCurrentCoords, PRESSED_POSITION } from '@/commerce/delivery/getZipCodeByCurrentCoords';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { FormTextInput } from '@/components/FormTextInput/FormTextInput';
import { formikField } from '@/components/FormTextInput/formikField';
import { keys, string } from '@/foundation/i18n/i18n';
import { requestLocationPermission } from '@/foundation/permissions/location';
import { AlertText } from '@/foundation/theme/AlertText';
import { fontText } from '@/foundation/theme/fonts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { defineSchema } from '@/foundation/validation/fieldRules';
import { regexSchemaPresets } from '@/foundation/validation/regexSchemaPresets';
import { location } from '@/platform/location/location';
import { useLatest } from '@/platform/utils/useLatest';

const texts = keys.sddNdd.zipCodeModal;
// The field is lower than those of the forms.
const LABEL_PLACES = {
  topStart: 17,
  topEnd: 4,
  leftStart: 20,
  leftEnd: 20,
  textStart: 12.18,
  textEnd: 9,
};

const validationSchema = defineSchema({ zipCode: regexSchemaPresets().zipCode });

export interface ZipCodeFormProps {
  /** A refused code to start with, shown with the result error. */
  initInvalidZipCode: string;
  /** Rejects when the code brought no result. */
  handleSubmitZipCode: (zipCode: string) => Promise<unknown>;
}

export function ZipCodeForm({ initInvalidZipCode, handleSubmitZipCode }: ZipCodeFormProps) {
  // Starts with the code that was refused before the form opened, or with an empty one, which
  // shows nothing.
  const [refused, setRefused] = useState({
    zipCode: initInvalidZipCode,
    message: string(texts.resultError),
  });

  // A refused starting code is validated on mount, so a format error appears along with the result
  // error. An empty start is not validated until the shopper acts.
  const form = useFormik({
    initialValues: { zipCode: initInvalidZipCode },
    validateOnMount: initInvalidZipCode !== '',
    validationSchema,
    // Formik ends `isSubmitting` when this promise settles, so the handler must be awaited. As the
    // rejection is caught, the submit itself does not fail.
    onSubmit: async ({ zipCode }) => {
      void submitZipCodeSDDAnalyticsEvent();
      // A refusal is about the code, so it gets the result error; other failures get the general
      // message.
      await handleSubmitZipCode(zipCode).catch((error) =>
        setRefused({
          zipCode,
          message: string(isRefusal(error) ? texts.resultError : keys.errors.common),
        }),
      );
    },
  });
  const field = formikField(form, 'zipCode');
  // Derived, not stored: after 10001 is refused, typing 10002 hides the message and going back to
  // 10001 brings it back. The test for an empty value keeps a fresh form quiet, since its
  // remembered code is empty too. During a repeated submit the old message is hidden.
  const isRefused = field.value !== '' && field.value === refused.zipCode && !form.isSubmitting;

  // A ref, because `fillFromLocation` has to read the current text after its waits, not the text
  // from the render in which it was pressed.
  const entered = useLatest(form.values.zipCode);
  // Permission comes first, then the request to switch location on, then the reading. Denied
  // permission or no zip code found leaves the field as it was. If the field was empty at the
  // press and holds "100" when the position arrives, the two differ and "100" stays.
  const fillFromLocation = async () => {
    const before = entered.current;
    if (!(await requestLocationPermission())) return;
    await location.askToSwitchOn();
    const zipCode = await getZipCodeByCurrentCoords(PRESSED_POSITION);
    // What the shopper has typed meanwhile stays.
    if (zipCode && entered.current === before) await form.setFieldValue('zipCode', zipCode);
  };

  return (
    <>
      <View style={styles.result}>
        {isRefused && (
          <>
            <Image source={assetsImages.exclamationMarkRed} resizeMode="contain" style={styles.resultIcon} />
            <AlertText style={styles.resultText}>{refused.message}</AlertText>
          </>
        )}
      </View>
      <FormTextInput
        {...field}
        touched={field.touched || field.value !== ''}
        title={string(texts.inputLabel)}
        keyboardType="number-pad"
        returnKeyType="done"
        autoComplete="postal-code"
        autoCorrect={false}
        autoCapitalize="none"
        kind="zip"
        onSubmitEditing={() => !form.isSubmitting && form.handleSubmit()}
        customLabelAnimConfig={LABEL_PLACES}
        textInputStyles={styles.field}
        imageWrapperStyle={styles.location}
        imageStyles={styles.pointer}
        iconUrl={assetsImages.pointerIcon}
        iconPress={fillFromLocation}
        iconAccessibilityLabel={string(keys.accessibilityLabels.sddZipCodeLocation)}
      />
      <CTAButton
        accessibilityLabel={string(keys.accessibilityLabels.submitSddZipCode)}
        loading={form.isSubmitting}
        handleOnPress={form.submitForm}
        style={styles.submit}
      />
    </>
  );
}

/**
 * `result` is drawn even without a message, and its minimum height keeps the field from moving
 * when a short one appears.
 */
const styles = StyleSheet.create({
  result: { minHeight: 30, flexDirection: 'row', alignItems: 'center', gap: 8 },
  resultIcon: { width: 16, height: 16 },
  resultText: { flex: 1, fontFamily: fontText, fontSize: textSize.small, color: palette.textError },
  field: { height: 50, paddingTop: 18.5, paddingBottom: 6.5, paddingLeft: 20 },
  location: { width: 45, minWidth: 45 },
  pointer: { width: 21, height: 21 },
  submit: { minHeight: 50 },
});
