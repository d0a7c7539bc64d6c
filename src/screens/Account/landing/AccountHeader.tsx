/*
 * Draws the member's greeting with an avatar of initials above it and the action buttons below,
 * and fades the whole block as the page scrolls. The names come from the store, while a flag in
 * device storage, read through a query, chooses between the two greetings. The caller owns the
 * scroll value and the top margin.
 */
import { useQuery } from '@tanstack/react-query';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { keys, string } from '@/foundation/i18n/i18n';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { getStorageValue } from '@/foundation/storage/storageValues';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { LimitedText } from '@/platform/text/LimitedText';
import { maxGrowth } from '@/platform/text/maxGrowth';
import { useAppSelector } from '@/state/hooks';
import { getAccount } from '@/state/selectors/account';
import { AccountHeaderActions } from './AccountHeaderActions';

/**
 * Scrolling by 97 halves the opacity, and from 194 on the header is invisible. Clamping also
 * covers a pull below the top, where a negative offset would otherwise give an opacity above 1.
 */
const FADE = {
  inputRange: [0, 194],
  outputRange: [1, 0],
  extrapolate: 'clamp',
} satisfies Animated.InterpolationConfigType;

/**
 * Spreading the string splits it by code point, so a first character made of a surrogate pair is
 * not cut in half. " anna" gives "A", and an empty or blank name gives ''.
 */
const initialOf = (name: string) => [...name.trim()][0]?.toUpperCase() ?? '';

/** True from the creation of the account until the app is next started. */
const useIsNewMember = () =>
  useQuery({
    queryKey: ['isNewMember'],
    // The comparison turns a missing value into `false`; a query function must not resolve to
    // undefined. While the read is pending, or if it fails without earlier data, the hook also
    // gives `false` and the returning member's greeting shows.
    queryFn: async () => (await getStorageValue(AsyncStorageKeys.FirstTimeSignIn)) === 'Y',
  }).data ?? false;

export function AccountHeader({ scrollY, marginTop }: { scrollY: Animated.Value; marginTop: number }) {
  const firstName = useAppSelector((state) => getAccount(state)?.firstName ?? '');
  const lastName = useAppSelector((state) => getAccount(state)?.lastName ?? '');
  // Either name may be missing: "Anna" alone gives "A". With neither, the string is empty and the
  // avatar is left out.
  const initials = initialOf(firstName) + initialOf(lastName);
  const greeting = string(useIsNewMember() ? keys.account.welcome : keys.account.welcomeBack, {
    name: firstName,
  });

  return (
    <Animated.View style={[styles.header, { marginTop, opacity: scrollY.interpolate(FADE) }]}>
      {!!initials && (
        <View aria-hidden style={styles.avatar}>
          <LimitedText maxFontSizeMultiplier={maxGrowth.badge} style={styles.initials}>
            {initials}
          </LimitedText>
        </View>
      )}
      <Text role="heading" style={styles.greeting}>
        {/* An account needs no name, and none must leave no comma behind. */}
        {greeting.replace(/,\s*$/, '')}
      </Text>
      <AccountHeaderActions />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 14, paddingTop: 50, paddingBottom: 20, paddingHorizontal: 20 },
  avatar: {
    width: 75,
    height: 75,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 75 / 2,
    backgroundColor: palette.buttonPrimary,
  },
  initials: fontStyle('large', { letterSpacing: 1, color: palette.textButtonLabelPrimary }),
  greeting: fontStyle('large', { fontSize: textSize.greeting, letterSpacing: 0, textAlign: 'center' }),
});
