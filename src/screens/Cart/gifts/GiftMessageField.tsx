import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { FormTextInput } from '@/components/FormTextInput/FormTextInput';
import { useOnLeave } from '@/framework/session/useOnLeave';
import { setCartErrorMessage } from '@/state/cart/giftTexts';
import { useAppDispatch } from '@/state/hooks';

const MAX_LENGTH = 40;

interface GiftMessageFieldProps {
  /** Names the text among those of the bag. */
  id: string;
  fieldTitle: string;
  text: string;
  /** Why the text will not be printed. It holds checkout back. */
  error?: string;
  /** Nobody judges a text that is being typed. */
  isEdited: boolean;
  onInputChange: (text: string) => void;
  onFocus: () => void;
  onBlur: () => void;
}

/** One line of a gift message. */
export function GiftMessageField({ id, fieldTitle, text, error, ...field }: GiftMessageFieldProps) {
  const dispatch = useAppDispatch();
  useOnLeave(field.onBlur);
  useEffect(() => {
    if (!error) return;
    setCartErrorMessage(dispatch, { [id]: error });
    return () => setCartErrorMessage(dispatch, { [id]: '' });
  }, [dispatch, id, error]);

  return (
    <FormTextInput
      title={fieldTitle}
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
