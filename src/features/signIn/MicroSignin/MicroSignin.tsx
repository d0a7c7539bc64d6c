/*
 * Shows a guest two ways into an account, as buttons or, for a filled bag, as the links of
 * `FromCartMicroSignin`. Both ways share one set of options and one result handler, so the caller
 * hears of success through a single callback whichever modal was used. Each press first creates
 * its monitoring action and hands that to the modal's opener.
 */
import { Text, View } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { enterCreateAccountAction, enterSignInAction } from '@/features/signIn/monitoring';
import type { AuthModalResult } from '@/features/signIn/types';
import { useOpenJoinNowModal } from '@/features/signIn/useOpenJoinNowModal';
import { useOpenSignInModal } from '@/features/signIn/useOpenSignInModal';
import { keys, string } from '@/foundation/i18n/i18n';
import type { PageLocationType } from '@/foundation/navigation/PageLocationType';
import { useTextGrowth } from '@/platform/text/useTextGrowth';
import { FromCartMicroSignin } from './FromCartMicroSignin';
import { microSigninStyles as styles } from './microSigninStyles';

/** The width of the longer label. */
const LABEL_WIDTH = 106;

/**
 * Tells the caller which of the two ways succeeded.
 */
type SignInKind = 'sign-in' | 'join';

interface MicroSigninProps {
  /**
   * Runs after a success and is skipped when the modal's result reports neither a sign-in nor a
   * new account.
   */
  handleSuccessSignIn?: (kind: SignInKind) => void;
  /** The free-shipping offer above a filled bag. */
  fromCart?: boolean;
  /** Without the frame and the title. */
  fromEmptyCart?: boolean;
  pageLocation?: PageLocationType;
  /**
   * Shown in the button layout alone; the `fromCart` layout has its own text and ignores it.
   */
  subtitle?: string;
}

/** Invites a guest to sign in or to join without leaving the screen. */
export function MicroSignin({
  handleSuccessSignIn,
  fromCart,
  fromEmptyCart,
  pageLocation,
  subtitle = string(keys.checkout.signInSubtitle),
}: MicroSigninProps) {
  // Where these options reach the sign-in steps as their origin, `fromCheckout` makes
  // `loadAccount` wait for the cart and `shouldRaiseStyleQuiz` answer false, so no quiz covers the
  // screen the guest stays on.
  const options = { dismissStyleQuizModal: true, fromCheckout: true, pageLocation };
  // A result with both flags set counts as a sign-in, because that one is tested first.
  const handleResult = ({ successSignIn, successCreateAccount }: AuthModalResult) => {
    if (successSignIn) handleSuccessSignIn?.('sign-in');
    else if (successCreateAccount) handleSuccessSignIn?.('join');
  };
  const showSignIn = useOpenSignInModal(options, handleResult, true);
  const showJoinNow = useOpenJoinNowModal(options, handleResult, true);
  const openSignInModal = () => showSignIn(enterSignInAction());
  const openJoinNowModal = () => showJoinNow(enterCreateAccountAction());

  // The minimum width grows with the label. With a growth of 0 two buttons and their gap need 128
  // + 10 + 128 = 266; with a growth of 30 they need 326, and in a narrower row they wrap. The hook
  // has to run before the `fromCart` return, since React expects the same hooks on each render.
  const button = [styles.button, { minWidth: 128 + useTextGrowth(LABEL_WIDTH) }];

  if (fromCart)
    return <FromCartMicroSignin openSignInModal={openSignInModal} openJoinNowModal={openJoinNowModal} />;

  return (
    <View style={!fromEmptyCart && styles.box}>
      {!fromEmptyCart && <Text style={styles.title}>{string(keys.checkout.signInTitle)}</Text>}
      <Text style={[styles.subtitle, fromEmptyCart && styles.indented]}>{subtitle}</Text>
      <View style={styles.buttons}>
        <CTAButton
          type={CTAButtonTypes.secondary}
          text={string(keys.account.signIn)}
          style={button}
          styleText={styles.buttonText}
          handleOnPress={openSignInModal}
        />
        <CTAButton
          text={string(keys.account.createAccount)}
          style={button}
          styleText={styles.buttonText}
          handleOnPress={openJoinNowModal}
        />
      </View>
    </View>
  );
}
