import { useEffect, useId } from 'react';
import { StyleSheet } from 'react-native';
import { FormTextInput } from '@/components/FormTextInput/FormTextInput';
import { setCartErrorMessage } from '@/state/cart/notices';
import { useAppDispatch } from '@/state/hooks';

const MAX_LENGTH = 40;

interface GiftMessageFieldProps {
  fieldTitle: string;
  text: string;
  /** Why the text will not be printed. It holds checkout back. */
  error?: string;
  onInputChange: (text: string) => void;
  onBlur: () => void;
}

/** One line of a gift message. */
export function GiftMessageField({ fieldTitle, text, error, onInputChange, onBlur }: GiftMessageFieldProps) {
  const dispatch = useAppDispatch();
  const id = useId();
  useEffect(() => {
    if (!error) return;
    setCartErrorMessage(dispatch, { [id]: error });
    return () => setCartErrorMessage(dispatch, { [id]: '' });
  }, [dispatch, id, error]);

  return (
    <FormTextInput
      title={fieldTitle}
      value={text}
      setFormField={(_name, typed) => onInputChange(typed)}
      errorsMessage={error}
      disabledValidateOnTouch
      maxLength={MAX_LENGTH}
      showCounter
      returnKeyType="done"
      keyboardType="email-address"
      onBlur={onBlur}
      containerStyles={styles.field}
    />
  );
}

const styles = StyleSheet.create({ field: { marginBottom: 10 } });
