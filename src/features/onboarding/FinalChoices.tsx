/*
 * Gives the last choices of the onboarding: sign in, create an account or go on as a guest. Each
 * one leaves through handleNavTo, and the first two also pass a monitoring action, made at the
 * moment of the press.
 */
import { Pressable, Text, View } from 'react-native';
import { enterCreateAccountAction, enterSignInAction } from '@/features/signIn/monitoring';
import { CreateAccountButton, SignInButton } from '@/features/signIn/OnboardingButtons';
import { JOIN_PATH, SIGN_IN_PATH } from '@/foundation/destinations/signIn';
import { keys, string } from '@/foundation/i18n/i18n';
import { HOME_PATH } from '@/foundation/navigation/homePath';
import { styles } from './onboardingStepStyles';
import type { HandleNavTo } from './types';

/**
 * The guest's path gets its leading slash here, while the other two are passed as they stand.
 */
export function FinalChoices({ handleNavTo }: { handleNavTo: HandleNavTo }) {
  return (
    <>
      <View style={styles.authButtons}>
        <SignInButton brandStyles={styles} onPress={() => handleNavTo(SIGN_IN_PATH, enterSignInAction())} />
        <CreateAccountButton
          brandStyles={styles}
          onPress={() => handleNavTo(JOIN_PATH, enterCreateAccountAction())}
        />
      </View>
      <Pressable role="button" onPress={() => handleNavTo(`/${HOME_PATH}`)} style={styles.guest}>
        <Text style={styles.guestText}>{string(keys.welcome.asGuest)}</Text>
      </Pressable>
    </>
  );
}
