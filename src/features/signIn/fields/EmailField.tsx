/*
 * A required text input set up for e-mail addresses, without correction or capitals that would
 * alter what is typed.
 */
import { FormTextInput } from '@/components/FormTextInput/FormTextInput';
import type { FormTextInputProps } from '@/components/FormTextInput/types';
import { keys, string } from '@/foundation/i18n/i18n';

/**
 * The caller's props come last and override any default here.
 */
export const EmailField = (props: FormTextInputProps) => (
  <FormTextInput
    required
    kind="email"
    autoCorrect={false}
    autoCapitalize="none"
    keyboardType="email-address"
    textContentType="emailAddress"
    autoComplete="email"
    clearAccessibilityLabel={string(keys.accessibilityLabels.clearEmailAddress)}
    clearKeepsKeyboard
    {...props}
  />
);
