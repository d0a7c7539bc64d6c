/*
 * Draws the two fields of a gift card, number and PIN, with one button that submits them. The form
 * and the error come from `useGiftCardFormController`, called by the parent, so the typed text and
 * a refusal survive when this component is unmounted. An `error` concerns the card as a whole: it
 * marks both fields and is written once beneath them.
 */
import { useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { FormTextInput } from '@/components/FormTextInput/FormTextInput';
import { formikField } from '@/components/FormTextInput/formikField';
import { TextInputError } from '@/components/FormTextInput/TextInputError';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { useTextGrowth } from '@/platform/text/useTextGrowth';
import type { useGiftCardFormController } from './useGiftCardFormController';

/** How wide the fields' titles are. */
const NUMBER_WIDTH = 125;
const PIN_WIDTH = 24;

/**
 * Taken from the controller's return type, so the section can spread its result straight into the
 * component.
 */
type GiftCardFormProps = ReturnType<typeof useGiftCardFormController> & { disabled: boolean };

export function GiftCardFormComponent({ form, error, disabled }: GiftCardFormProps) {
  const pinInput = useRef<TextInput>(null);
  // These become the `minWidth` of the fields and decide when the row wraps. With no text growth
  // they are 125 + 30 = 155 and 24 + 30 = 54, so both fit side by side from 155 + 12 + 54 = 221
  // upwards, plus the right padding. Larger text raises the limit.
  const numberWidth = NUMBER_WIDTH + 30 + useTextGrowth(NUMBER_WIDTH);
  const pinWidth = PIN_WIDTH + 30 + useTextGrowth(PIN_WIDTH);

  // Whatever stands after the spread overrides what `formikField` gave, so the order matters for
  // `onBlur`. With an `error`, each field turns to its error look but keeps its own message
  // hidden, or the shopper would read two messages for one refusal.
  const field = (name: keyof typeof form.values, maxLength: number) => ({
    ...formikField(form, name),
    kind: 'giftCard' as const,
    maxLength,
    // No message shows before the first press.
    onBlur: undefined,
    required: true,
    keyboardType: 'number-pad' as const,
    errorsStatus: Boolean(error),
    hideErrorsMessage: Boolean(error),
  });

  // `submitForm` marks all fields as touched before validating, so the first press brings out the
  // messages that were held back on blur.
  return (
    <View style={styles.form}>
      <View>
        <View style={styles.fields}>
          <FormTextInput
            {...field('giftCardNumber', 16)}
            title={string(keys.giftCardCheckout.giftCardNumber)}
            onSubmitEditing={() => pinInput.current?.focus()}
            containerStyles={[styles.field, styles.number, { minWidth: numberWidth }]}
          />
          <FormTextInput
            {...field('pin', 4)}
            ref={pinInput}
            title={string(keys.giftCardCheckout.giftCardPinNumber)}
            returnKeyType="done"
            containerStyles={[styles.field, { minWidth: pinWidth }]}
          />
        </View>
        {!!error && <TextInputError errorsMessage={error} />}
      </View>
      <CTAButton
        type={CTAButtonTypes.secondary}
        text={string(keys.giftCardCheckout.giftCard)}
        accessibilityLabel={string(keys.accessibilityLabels.applyGiftCard)}
        icon={assetsImages.plusPrimaryIcon}
        iconStyle={styles.plus}
        disabled={disabled}
        loading={form.isSubmitting}
        handleOnPress={form.submitForm}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16 },
  // Under each other where a title would not fit.
  // A phone rounds the width of a field up to whole pixels, and the section cuts off whatever leaves it.
  fields: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, paddingRight: 2 * StyleSheet.hairlineWidth },
  field: { flex: 1, width: 'auto', marginBottom: 0 },
  number: { flex: 2.1 },
  plus: { width: 12, height: 12 },
});
