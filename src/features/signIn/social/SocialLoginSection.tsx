/*
 * Offers the provider buttons above the e-mail form, with an "or" line between the two. Stored
 * flags and the platform decide which buttons appear, and without an offer the whole section, line
 * included, is left out. A press goes to `useSocialLogin`, and its `loading` puts a spinner in
 * place of the buttons.
 */
import { useQuery } from '@tanstack/react-query';
import { StyleSheet, Text, View } from 'react-native';
import { LoopingSpinner } from '@/components/Loading/LoopingSpinner';
import { useKept } from '@/foundation/hooks/useKept';
import { keys, string } from '@/foundation/i18n/i18n';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { getStorageValue } from '@/foundation/storage/storageValues';
import { fontFamily } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { identityOf } from '@/foundation/utils/identityOf';
import { isIos } from '@/foundation/utils/os';
import { useAppSelector } from '@/state/hooks';
import { getProductContentSelector } from '@/state/selectors/product';
import { AppleLogin, GoogleLogin } from './providerButtons';
import { type SocialLoginOptions, useSocialLogin } from './useSocialLogin';

/** A switch that the site's settings leave in storage, whenever they are read. */
function useStoredFlag(key: AsyncStorageKeys): boolean {
  // The settings are not read for their content. Their identity is part of the query key, so new
  // settings cause the flag to be read from storage again.
  const settings = useAppSelector(getProductContentSelector);
  const { data } = useQuery({
    queryKey: ['storedFlag', key, identityOf(settings)],
    // Only the exact text "true" switches a provider on; "TRUE" or a missing entry gives false.
    queryFn: async () => (await getStorageValue(key)) === 'true',
  });
  // `data` is undefined until the read for the current key is done. With no value to go by, the
  // flag counts as off.
  return useKept(data) ?? false;
}

const useGoogleLogin = () => useStoredFlag(AsyncStorageKeys.EnableGoogleLogin);

const useAppleLogin = () => useStoredFlag(AsyncStorageKeys.EnableAppleLogin);

interface SocialLoginSectionProps extends SocialLoginOptions {
  useModalLayout?: boolean;
}

export function SocialLoginSection({ useModalLayout, ...options }: SocialLoginSectionProps) {
  const offersGoogle = useGoogleLogin();
  // The hook stands before `isIos` so that it is called on both platforms. With both flags on, iOS
  // offers both providers and Android only Google; with Apple's flag off, iOS offers none.
  const offersApple = useAppleLogin() && isIos;
  const { loading, handleLogin } = useSocialLogin(options);

  // An iOS app may offer another provider only beside Apple.
  if (!(isIos ? offersApple : offersGoogle)) return null;

  return (
    <View>
      <Text style={styles.text}>{string(keys.socialLogin.continueWith)}</Text>
      <View style={styles.buttons}>
        {loading ? (
          <LoopingSpinner spinnerStyle={styles.spinner} />
        ) : (
          <>
            {offersGoogle ? <GoogleLogin handleLogin={handleLogin} /> : null}
            {offersApple ? <AppleLogin handleLogin={handleLogin} /> : null}
          </>
        )}
      </View>
      <View style={[styles.separator, useModalLayout && styles.wideSeparator]}>
        <View style={styles.line} />
        <Text style={[styles.text, styles.or]}>{string(keys.socialLogin.or)}</Text>
        <View style={styles.line} />
      </View>
    </View>
  );
}

/**
 * `minHeight` matches the 60 of the buttons, so the row does not shrink when the spinner replaces
 * them. The wide separator's margin of -20 stretches it 20 beyond the section on both sides.
 */
const styles = StyleSheet.create({
  text: {
    fontFamily,
    fontSize: textSize.label,
    lineHeight: 16,
    letterSpacing: 0.5,
    textAlign: 'center',
    textTransform: 'uppercase',
    color: palette.textPrimary,
  },
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    minHeight: 60,
    marginVertical: 40,
  },
  spinner: { transform: [{ scale: 0.75 }] },
  separator: { flexDirection: 'row', alignItems: 'center', marginBottom: 35 },
  wideSeparator: { marginHorizontal: -20 },
  line: { flex: 1, height: 1, backgroundColor: palette.separatorPrimary },
  or: { width: 36 },
});
