/*
 * Holds the message and recipient fields of a gift card and fits their validation to what is on
 * show. One flag is kept here and the other comes from the caller; together they choose the rules
 * on each render, and a submit passes the values to the caller's onSubmit.
 */
import { useState } from 'react';
import { string as text } from 'yup';
import { useForm } from '@/foundation/forms/useForm';
import { errorMessages } from '@/foundation/validation/errorMessages';
import { defineSchema } from '@/foundation/validation/fieldRules';
import { regexSchemaPresets } from '@/foundation/validation/regexSchemaPresets';

/**
 * Also the source of the GiftCardFields type, so a field added here reaches each user of that
 * type.
 */
const defaultGiftCardFields = {
  c_message: '',
  c_recipientName: '',
  c_recipientEmail: '',
  c_recipientEmailConfirm: '',
  c_recipientSenderName: '',
};

export type GiftCardFields = typeof defaultGiftCardFields;

const presets = regexSchemaPresets();

/**
 * Kept apart from the other rules because the message is required only after the shopper chooses
 * to include one.
 */
const MESSAGE_RULES = { c_message: presets.giftMessage('c_message').required(errorMessages.required) };
const E_GIFT_RULES = {
  c_recipientName: text().required(errorMessages.required),
  c_recipientEmail: presets.email,
  c_recipientEmailConfirm: presets.eGiftCardEmailConfirm,
  c_recipientSenderName: text().required(errorMessages.required),
};

/** The message and the recipient. Only the fields on show are checked; hidden ones keep their values. */
export function useGiftCardForm(
  showEGiftFields: boolean,
  onSubmit: (values: GiftCardFields) => Promise<void>,
) {
  const [showGiftMessage, setShowGiftMessage] = useState(false);
  // Spreading false adds nothing, so with both flags off the schema has no rules.
  const form = useForm({
    initialValues: defaultGiftCardFields,
    validationSchema: defineSchema({
      ...(showGiftMessage && MESSAGE_RULES),
      ...(showEGiftFields && E_GIFT_RULES),
    }),
    onSubmit,
  });

  function handleIncludeMessage() {
    // Switching in either direction empties the message, so a hidden one is not sent with the
    // card.
    setShowGiftMessage(!showGiftMessage);
    // The last argument skips validation here and in the next call; otherwise the emptied required
    // field could show an error at once.
    void form.setFieldValue('c_message', '', false);
    void form.setFieldTouched('c_message', false, false);
    form.setFieldError('c_message', undefined);
  }

  return { form, showGiftMessage, showEGiftFields, handleIncludeMessage };
}
