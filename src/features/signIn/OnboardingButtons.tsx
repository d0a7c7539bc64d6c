/*
 * Two secondary buttons, one for signing in and one for creating an account, that take their look
 * from the brand's styles and leave the press to the caller. They hold no state.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { keys, string } from '@/foundation/i18n/i18n';

/**
 * Every entry is optional: React Native skips an undefined style, so a brand may leave out what it
 * does not need.
 */
interface AuthButtonStyles {
  buttonNextFinal?: StyleProp<ViewStyle>;
  buttonAuthLeft?: StyleProp<ViewStyle>;
  buttonAuthRight?: StyleProp<ViewStyle>;
  buttonNextActive?: StyleProp<ViewStyle>;
  buttonNextText?: StyleProp<TextStyle>;
  buttonNextTextActive?: StyleProp<TextStyle>;
}

interface AuthButtonProps {
  brandStyles: AuthButtonStyles;
  onPress: () => void;
}

/**
 * `buttonNextActive` stands last and so wins over the shared and the left-hand style where they
 * set the same property.
 */
export const SignInButton = ({ brandStyles, onPress }: AuthButtonProps) => (
  <CTAButton
    dtActionIgnore
    type={CTAButtonTypes.secondary}
    text={string(keys.welcome.signIn)}
    style={[brandStyles.buttonNextFinal, brandStyles.buttonAuthLeft, brandStyles.buttonNextActive]}
    styleText={brandStyles.buttonNextTextActive}
    handleOnPress={onPress}
  />
);

/**
 * Goes without the active styles, which sets it apart from `SignInButton` although both have the
 * same type.
 */
export const CreateAccountButton = ({ brandStyles, onPress }: AuthButtonProps) => (
  <CTAButton
    dtActionIgnore
    type={CTAButtonTypes.secondary}
    text={string(keys.onboarding.fourthStep.createAccount)}
    style={[brandStyles.buttonNextFinal, brandStyles.buttonAuthRight]}
    styleText={brandStyles.buttonNextText}
    handleOnPress={onPress}
  />
);
