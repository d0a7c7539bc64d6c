/*
 * A password input whose end holds a button to show or hide the text, with the clear button beside
 * it. Both need room that grows with the font size.
 */
import { useState } from 'react';
import { FormTextInput } from '@/components/FormTextInput/FormTextInput';
import type { FormTextInputProps } from '@/components/FormTextInput/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { useTextGrowth } from '@/platform/text/useTextGrowth';

/** That of "Show" and "Hide" at the field's end, beside which the clear button stands. */
const WORD_WIDTH = 31;

export function PasswordField(props: FormTextInputProps) {
  // Starts hidden, and belongs to this one field.
  const [isShown, setIsShown] = useState(false);
  const growth = useTextGrowth(WORD_WIDTH);

  // The clear button starts where the text's padding ends. With a growth of 10 it sits 66 from the
  // right and is 34 wide, which makes 100, the same as 90 + 10. Change these numbers together.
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
      textInputStyles={{ paddingRight: 90 + growth }}
      imageWrapperStyle={{ right: 56 + growth, minWidth: 34 }}
      {...props}
    />
  );
}
