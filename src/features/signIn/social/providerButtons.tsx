/*
 * Draws the sign-in buttons and passes the matching `LoginType` to `handleLogin` on a press. They
 * keep no state of their own; progress and failures are left to the owner of `handleLogin`.
 */
import { StyleSheet } from 'react-native';
import { LoginType } from '@/commerce/tokens/types';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { isIos } from '@/foundation/utils/os';
import { RadiusButton } from './RadiusButton';

interface ProviderButtonProps {
  handleLogin: (provider: LoginType) => Promise<void>;
}

export function GoogleLogin({ handleLogin }: ProviderButtonProps) {
  const text = string(keys.socialLogin.google);
  const onPress = () => handleLogin(LoginType.Google);

  // On iOS it matches the round Apple button beside it. Elsewhere it stands alone, so it takes the
  // row's full width and shows its text.
  if (isIos) return <RadiusButton icon={assetsImages.google} text={text} onPress={onPress} />;
  return (
    <CTAButton
      type={CTAButtonTypes.secondary}
      text={text}
      icon={assetsImages.google}
      iconStyle={styles.icon}
      style={styles.wideButton}
      handleOnPress={onPress}
    />
  );
}

export const AppleLogin = ({ handleLogin }: ProviderButtonProps) => (
  <RadiusButton
    icon={assetsImages.apple}
    text={string(keys.socialLogin.apple)}
    onPress={() => handleLogin(LoginType.Apple)}
  />
);

const styles = StyleSheet.create({
  wideButton: { flex: 1, minHeight: 60, borderRadius: 30 },
  icon: { width: 30, height: 30, marginRight: 12 },
});
