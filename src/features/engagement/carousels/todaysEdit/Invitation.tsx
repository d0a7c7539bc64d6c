/*
 * Holds the two texts that lead a shopper to the style quiz: an invitation to take it and a row to
 * update its answers. Both depend on `useShowStyleQuiz`, which may give no function, and the
 * result decides what can be drawn and pressed. The invitation sends a guest through sign-in
 * first, while the update row can also serve as a retry button.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { InlineLink } from '@/components/TextLink/InlineLink';
import { useOpenAfterQuiz, useShowStyleQuiz } from '@/features/styleQuiz/useShowStyleQuiz';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { toSignIn } from '@/foundation/destinations/signIn';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontText, fontTextMedium } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { capitalizeWords } from '@/foundation/utils/capitalizeWords';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useAppSelector } from '@/state/hooks';
import { getAccountError, getIsLoggedIn } from '@/state/selectors/account';

const texts = keys.styleQuizProductsCarousel;

/** For a shopper without quiz answers. Nobody can tell while a member's account cannot be read. */
export function CreateMyStyle({ color = palette.textPrimary }: { color?: string }) {
  const navigator = useNavigator();
  const isLoggedIn = useAppSelector(getIsLoggedIn);
  const accountError = useAppSelector(getAccountError);
  const showStyleQuiz = useShowStyleQuiz();
  // Stands below the hooks, which have to run in the same order on every render.
  if (!showStyleQuiz || accountError) return null;
  // A guest goes to sign-in with a flag for the quiz in place of opening it here. `void` drops the
  // result, as nothing waits for it.
  const onPressCurateMyStyle = () =>
    void (isLoggedIn ? showStyleQuiz() : navigator.open(...toSignIn({ openStyleQuizModal: true })));

  // The link's text is trimmed so that the underlined part has no stray spaces; the one after it
  // is put back by hand.
  return (
    <Text style={[styles.paragraph, { color }]}>
      {string(texts.createMyStyleFirst)}
      <InlineLink onPress={onPressCurateMyStyle}>{string(texts.createMyStyle).trim()}</InlineLink>{' '}
      {string(texts.createMyStyleReason)}
    </Text>
  );
}

/** For a member with answers. With `onRetry` its button fetches again, in place of opening the quiz. */
export function UpdateMyStyle({ color, onRetry }: { color?: string; onRetry?: () => void }) {
  const showStyleQuiz = useShowStyleQuiz();
  const openAfterQuiz = useOpenAfterQuiz();
  // Stays empty when there is no quiz to show. Otherwise the press waits for the quiz to finish
  // and passes on the path it gives.
  const onPressUpdateMyQuiz = showStyleQuiz && (async () => openAfterQuiz((await showStyleQuiz()).path));
  // A retry goes first and does not need the quiz, so the button can appear even when the quiz
  // cannot be shown.
  const onPress = onRetry ?? onPressUpdateMyQuiz;
  if (!onPress) return null;

  // Without a quiz the note is empty but still mounted: its `flex: 1` keeps the button at the
  // right edge.
  return (
    <View style={styles.row}>
      <Text style={[styles.note, { color: color ?? palette.textPrimary }]}>
        {showStyleQuiz && string(texts.updateMyStyle)}
      </Text>
      <Pressable role="button" hitSlop={HIT_SLOP} onPress={onPress}>
        <Text style={[styles.action, styles.underlined, { color: color ?? palette.textSecondary }]}>
          {capitalizeWords(string(onRetry ? texts.refreshNow : texts.updateNow))}
        </Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  paragraph: { fontFamily: fontText, fontSize: textSize.base, lineHeight: 21 },
  underlined: { textDecorationLine: 'underline' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  note: {
    flex: 1,
    fontFamily: fontTextMedium,
    fontSize: textSize.tiny,
    lineHeight: 14,
    letterSpacing: 0.5,
    textTransform: 'uppercase',
  },
  action: { fontFamily: fontText, fontSize: textSize.label, lineHeight: 18 },
});
