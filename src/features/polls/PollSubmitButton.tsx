/*
 * Renders a poll's submit button, which sends a member's answer but leads a guest to the sign-in,
 * with the feed as the place to return to. Whether the shopper is logged in decides the text, the
 * action and when the button is disabled.
 */
import { StyleSheet } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { toSignIn } from '@/foundation/destinations/signIn';
import { FEED_PATH } from '@/foundation/destinations/stories';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useAppSelector } from '@/state/hooks';
import { getIsLoggedIn } from '@/state/selectors/account';

interface Props {
  buttonTitle: string;
  /**
   * Changes only the look, to the primary style with a check mark. The button stays usable while
   * `canSubmit` holds.
   */
  isSubmitted: boolean;
  /** A member has something to submit. */
  canSubmit: boolean;
  /** A guest is not led to the sign-in either until they have. */
  guestChoosesFirst?: boolean;
  onPress: () => Promise<void>;
}

export function PollSubmitButton({ buttonTitle, isSubmitted, canSubmit, guestChoosesFirst, onPress }: Props) {
  const navigator = useNavigator();
  const isLoggedIn = useAppSelector(getIsLoggedIn);
  const signInTitle = string(keys.polls.signIn, { action: string(keys.polls.submit) });
  const signIn = () => navigator.open(...toSignIn({ redirectTo: FEED_PATH }));

  // With nothing to submit, a member's button is disabled, but a guest's only with
  // `guestChoosesFirst`; without it, a guest can go to the sign-in right away.
  return (
    <CTAButton
      activeDisabledStyles
      type={isSubmitted ? CTAButtonTypes.primary : CTAButtonTypes.secondary}
      text={isLoggedIn ? buttonTitle : signInTitle}
      icon={isSubmitted ? assetsImages.whiteCheck : undefined}
      iconStyle={styles.icon}
      disabled={!canSubmit && (isLoggedIn || guestChoosesFirst)}
      handleOnPress={isLoggedIn ? onPress : signIn}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({
  button: { marginBottom: 30 },
  icon: { width: 10, height: 10 },
});
