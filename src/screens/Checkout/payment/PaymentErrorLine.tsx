/*
 * Shows a payment error in the one place whose type matches it, and reveals the line when its
 * message appears or changes.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextInputError } from '@/components/FormTextInput/TextInputError';
import type { PaymentError, PaymentErrorTypes } from '@/features/payment/types';
import { useReveal } from '@/foundation/forms/reveal';

interface PaymentErrorLineProps {
  paymentError: PaymentError;
  /** The kind of error that belongs in this place. */
  type: PaymentErrorTypes;
}

export function PaymentErrorLine({ paymentError, type }: PaymentErrorLineProps) {
  const [line, revealLine] = useReveal();
  // False when the error belongs elsewhere, which the effect and the early return treat like an
  // empty message.
  const message = paymentError.type === type && paymentError.error;

  // Must stay above the early return, since hooks have to run on every render. Effects run after
  // the commit, so the ref is already attached.
  useEffect(() => {
    if (message) revealLine();
  }, [message, revealLine]);

  if (!message) return null;
  return (
    <View ref={line} collapsable={false}>
      <TextInputError errorsMessage={message} errorContainerStyle={styles.line} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { marginTop: 0, marginBottom: 16 },
});
