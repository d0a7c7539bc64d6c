/*
 * Draws the extra fields of a gift card: a checkbox that reveals a message, and the names and
 * addresses for a card sent by email. It holds no values itself; the form and both switches come
 * from useGiftCardForm, and formikField ties each input to its form value. The two blocks appear
 * independently of each other. The four recipient and sender inputs also share a set of refs,
 * through which submitting one moves the focus on.
 */
import { StyleSheet, Text } from 'react-native';
import { Checkbox } from '@/components/Checkbox/Checkbox';
import { FormTextInput } from '@/components/FormTextInput/FormTextInput';
import { formikField } from '@/components/FormTextInput/formikField';
import { focusNextField } from '@/foundation/forms/focusNextField';
import { getInputRefs } from '@/foundation/forms/getInputRefs';
import { FormInputsTypes } from '@/foundation/forms/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { textSize } from '@/foundation/theme/textSize';
import { isIos } from '@/foundation/utils/os';
import type { useGiftCardForm } from './useGiftCardForm';

/**
 * The message field stops at this length and shows a counter.
 */
const MESSAGE_LENGTH = 120;
/**
 * Only the keys are picked here; string turns them into words at each render.
 */
const titles = keys.giftCard.form;

const type = FormInputsTypes.input;
/**
 * The refs are looked up by fieldName, not by the short keys on the left. The message is not
 * listed, so it takes no part in moving the focus.
 */
const FIELDS = {
  name: { fieldName: 'c_recipientName', type },
  email: { fieldName: 'c_recipientEmail', type },
  confirmation: { fieldName: 'c_recipientEmailConfirm', type },
  sender: { fieldName: 'c_recipientSenderName', type },
} as const;

/**
 * Shared by both address fields. Capitals or corrections put in by the keyboard could make two
 * equally typed addresses differ. Here autoComplete is left out, because the confirmation field
 * turns it off outside iOS.
 */
const EMAIL_INPUT = {
  kind: 'email',
  keyboardType: 'email-address',
  textContentType: 'emailAddress',
  autoCapitalize: 'none',
  autoCorrect: false,
} as const;

/**
 * Takes the whole result of useGiftCardForm, so a page can spread it in.
 */
export function GiftCardForm({
  form,
  showGiftMessage,
  showEGiftFields,
  handleIncludeMessage,
}: ReturnType<typeof useGiftCardForm>) {
  const refs = getInputRefs(FIELDS);

  // The result has to be spread before a field's other props: onBlur={undefined} takes effect only
  // because it comes later and replaces the handler from formikField. The keyboard stays up while
  // the focus moves from field to field, and blurOnSubmit is true only for the sender's name, the
  // last one.
  const field = (name: keyof typeof refs) => ({
    ...formikField(form, name),
    ref: refs[name],
    required: true,
    blurOnSubmit: name === 'c_recipientSenderName',
    onSubmitEditing: () => focusNextField(refs, name),
  });

  // Leaving a field checks only the two addresses; the others wait for "Add to bag".
  return (
    <>
      <Checkbox
        checked={showGiftMessage}
        label={string(keys.giftCard.includeMessage)}
        accessibilityLabel={string(keys.accessibilityLabels.includeGiftMessage)}
        onPress={handleIncludeMessage}
      />
      {showGiftMessage && (
        <FormTextInput
          {...formikField(form, 'c_message')}
          onBlur={undefined}
          title={string(titles.addMessage)}
          kind="message"
          required
          multiline
          numberOfLines={5}
          maxLength={MESSAGE_LENGTH}
          showCounter
          returnKeyType="done"
          blurOnSubmit
          textInputStyles={styles.message}
        />
      )}
      {showEGiftFields && (
        <>
          <Text role="heading" style={styles.heading}>
            {string(keys.giftCard.sendECard)}
          </Text>
          <FormTextInput
            {...field('c_recipientName')}
            onBlur={undefined}
            title={string(titles.recipientName)}
          />
          <FormTextInput
            {...field('c_recipientEmail')}
            {...EMAIL_INPUT}
            autoComplete="email"
            title={string(titles.recipientEmail)}
          />
          <FormTextInput
            {...field('c_recipientEmailConfirm')}
            {...EMAIL_INPUT}
            autoComplete={isIos ? 'email' : 'off'}
            title={string(titles.recipientEmailConfirm)}
          />
          <FormTextInput
            {...field('c_recipientSenderName')}
            onBlur={undefined}
            returnKeyType="done"
            title={string(titles.sendersName)}
          />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  message: { height: 130 },
  heading: fontStyle('large', {
    marginVertical: 16,
    fontSize: textSize.heading,
    lineHeight: 28,
    letterSpacing: 0,
  }),
});
