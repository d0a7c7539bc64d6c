/*
 * Draws one text input of a gift message and passes its typing, focus and blur on to the owner,
 * which holds the text. Nothing is stored here: what is typed comes back through the text prop.
 */
import { StyleSheet } from 'react-native';
import { FormTextInput } from '@/components/FormTextInput/FormTextInput';
import { useOnLeave } from '@/framework/session/useOnLeave';

/**
 * Passed to the input as its maximum, next to the visible counter.
 */
const MAX_LENGTH = 40;

interface GiftMessageFieldProps {
  fieldTitle: string;
  text: string;
  /** Why the text will not be printed. */
  error?: string;
  /** Nobody judges a text that is being typed. */
  isEdited: boolean;
  /**
   * Already bound to one field by the owner, which is why the name that FormTextInput reports is
   * ignored below.
   */
  onInputChange: (text: string) => void;
  onFocus: () => void;
  onBlur: () => void;
}

/** One line of a gift message. */
export function GiftMessageField({ fieldTitle, text, error, ...field }: GiftMessageFieldProps) {
  // Leaving is handled by the same callback as a blur, so the owner has one way to learn that
  // typing has ended.
  useOnLeave(field.onBlur);

  return (
    <FormTextInput
      title={fieldTitle}
      kind="message"
      value={text}
      setFormField={(_name, typed) => field.onInputChange(typed)}
      errorsMessage={field.isEdited ? undefined : error}
      disabledValidateOnTouch
      maxLength={MAX_LENGTH}
      showCounter
      returnKeyType="done"
      keyboardType="email-address"
      onFocus={field.onFocus}
      onBlur={field.onBlur}
      containerStyles={styles.field}
    />
  );
}

const styles = StyleSheet.create({ field: { marginBottom: 10 } });
