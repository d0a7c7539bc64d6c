/*
 * Shows the three stages of the quiz in a row and fades those still ahead. The stage is worked out
 * from the current page's slug alone, so no progress is stored here.
 */
import { StyleSheet, View } from 'react-native';
import { INTERESTS_SLUG, SHOPPING_FOR_PAGE_SLUG } from '@/features/styleQuiz/conversation/slugs';
import type { VorerozivoroPage } from '@/features/styleQuiz/conversation/types';
import { getMyStyleQuizColor, quizText } from '@/features/styleQuiz/quizStyles';
import { keys, string } from '@/foundation/i18n/i18n';
import { textSize } from '@/foundation/theme/textSize';
import { LimitedText } from '@/platform/text/LimitedText';
import { maxGrowth } from '@/platform/text/maxGrowth';

const { category, style, interests } = keys.vorerozivoro;
/**
 * The number comes from the position in the array, so this order must match the indexes that
 * `getActiveStepIndex` returns.
 */
const LABELS = [category, style, interests].map((key, index) => `${index + 1}. ${string(key)}`);

function getActiveStepIndex({ slug }: VorerozivoroPage): number {
  // Matches the end of the slug, so an interests page with a prefix counts too. Any other page
  // except the shopping-for one, even one without a slug, belongs to the middle step.
  if (slug?.endsWith(INTERESTS_SLUG)) return 2;
  return slug === SHOPPING_FOR_PAGE_SLUG ? 0 : 1;
}

export function VorerozivoroStepsIndicator({ currentPageData }: { currentPageData: VorerozivoroPage }) {
  const activeIndex = getActiveStepIndex(currentPageData);
  // With index 1 active only the third step is faded; a finished step looks the same as the
  // current one.
  return (
    <View style={styles.row}>
      {LABELS.map((label, index) => (
        <View key={label} style={[styles.step, index > activeIndex && styles.ahead]}>
          <LimitedText maxFontSizeMultiplier={maxGrowth.bar} style={[quizText.caption, styles.label]}>
            {label}
          </LimitedText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: 12, marginHorizontal: 20 },
  step: { flex: 1, paddingBottom: 10, borderBottomWidth: 1, borderBottomColor: getMyStyleQuizColor() },
  ahead: { opacity: 0.4 },
  label: { fontSize: textSize.fine, letterSpacing: 0.5 },
});
