import { StyleSheet } from 'react-native';
import { TextInputError } from '@/src/components/FormTextInput/TextInputError';
import type { PaymentError, PaymentErrorTypes } from '@/src/components/Payment/types';

interface PaymentErrorLineProps {
  paymentError: PaymentError;
  /** The kind of error that belongs in this place. */
  type: PaymentErrorTypes;
}

export function PaymentErrorLine({ paymentError, type }: PaymentErrorLineProps) {
  if (!paymentError.error || paymentError.type !== type) return null;
  return <TextInputError errorsMessage={paymentError.error} errorContainerStyle={styles.line} />;
}

const styles = StyleSheet.create({
  line: { marginTop: 0, marginBottom: 16 },
});
