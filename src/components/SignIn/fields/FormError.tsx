/*
 * Shows a message in the form fields' own error line, and draws nothing while it is empty.
 */
import { TextInputError } from '@/src/components/FormTextInput/TextInputError';
import { SignInAndCreateAccountStyles as styles } from '@/src/components/SignIn/SignInAndCreateAccountStyles';

export const FormError = ({ message }: { message: string }) =>
  message ? <TextInputError errorsMessage={message} errorContainerStyle={styles.formError} /> : null;
