import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { FormTextInput } from '@/components/FormTextInput/FormTextInput';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { useIsInView } from '@/platform/navigation/InViewContext';
import { useLatest } from '@/platform/utils/useLatest';
import { findMessageError, type MessageField } from './giftMessage';

const MAX_LENGTH = 40;

interface GiftMessageFieldProps {
  fieldName: MessageField;
  fieldTitle: string;
  fieldInitValue?: string;
  /** The field was left with a text that can be printed, or empty. Rejects when the text was not saved. */
  onInputChange: (field: MessageField, text: string) => Promise<void>;
  /** Gets the error that holds checkout back, or the empty text. */
  onError: (field: MessageField, error: string) => void;
}

/** One line of a gift message. It is checked and handed on when the shopper leaves it. */
export function GiftMessageField({
  fieldName,
  fieldTitle,
  fieldInitValue = '',
  ...on
}: GiftMessageFieldProps) {
  const [text, setText] = useState(fieldInitValue);
  const [error, setError] = useState<string>();
  // The text stays in the field, and would otherwise pass for one that will be printed.
  const [isUnsaved, setUnsaved] = useState(false);

  const isEdited = useRef(false);

  function submit() {
    isEdited.current = false;
    const found = findMessageError(fieldName, text);
    setError(found);
    // Emoji and accents are only left out; offensive language must be corrected.
    on.onError(fieldName, found === string(keys.errors.offensiveLanguage) ? found : '');
    if (found) return;
    on.onInputChange(fieldName, text).then(
      () => setUnsaved(false),
      (failure: unknown) => {
        logError(failure);
        setUnsaved(true);
      },
    );
  }

  // A phone takes no focus from the field for a press on the bar below the list, or on the back key.
  const isInView = useIsInView();
  const saveEdit = useLatest(() => {
    if (isEdited.current && !findMessageError(fieldName, text)) submit();
  });
  useEffect(() => (isInView ? () => saveEdit.current() : undefined), [isInView, saveEdit]);

  return (
    <FormTextInput
      title={fieldTitle}
      value={text}
      setFormField={(_name, typed) => {
        isEdited.current = true;
        setText(typed);
      }}
      errorsMessage={error ?? (isUnsaved ? string(keys.errors.common) : undefined)}
      disabledValidateOnTouch
      maxLength={MAX_LENGTH}
      showCounter
      returnKeyType="done"
      keyboardType="email-address"
      onFocus={() => {
        setError(undefined);
        setUnsaved(false);
      }}
      onBlur={submit}
      containerStyles={styles.field}
    />
  );
}

const styles = StyleSheet.create({ field: { marginBottom: 10 } });
