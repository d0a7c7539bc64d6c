import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FormTextInput } from '@/components/FormTextInput/FormTextInput';
import type { FormTextInputProps } from '@/components/FormTextInput/types';
import { keys, string } from '@/foundation/i18n/i18n';

export function PasswordField(props: FormTextInputProps) {
  const [isShown, setIsShown] = useState(false);

  return (
    <FormTextInput
      required
      kind="password"
      secureTextEntry={!isShown}
      autoCorrect={false}
      autoCapitalize="none"
      textContentType="password"
      autoComplete="current-password"
      isClearable
      clearAccessibilityLabel={string(keys.accessibilityLabels.clearPassword)}
      clearKeepsKeyboard
      innerButton
      innerButtonText={string(isShown ? keys.joinNowForm.hide : keys.joinNowForm.show)}
      innerButtonPress={() => setIsShown(!isShown)}
      textInputStyles={styles.input}
      imageWrapperStyle={styles.clearButton}
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  input: { paddingRight: 90 },
  clearButton: { right: 56, minWidth: 34 },
});
