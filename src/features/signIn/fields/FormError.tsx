/*
 * Shows a form's message, and renders nothing for an empty one, so callers need no check.
 */
import { TextInputError } from '@/components/FormTextInput/TextInputError';
import { SignInAndCreateAccountStyles as styles } from '@/features/signIn/SignInAndCreateAccountStyles';

export const FormError = ({ message }: { message: string }) =>
  message ? <TextInputError errorsMessage={message} errorContainerStyle={styles.formError} /> : null;
