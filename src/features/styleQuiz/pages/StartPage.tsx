/*
 * Opens the quiz with an introduction, three illustrated benefits, and the choice to start or to
 * skip. Starting is itself an answer: it presses the first choice of the page's first question,
 * and the conversation goes on from there. The parent owns the two animated values, and through
 * them moves and fades the page as a whole, apart from the entrances that CoverPage runs inside
 * it.
 */
import { Animated, StyleSheet } from 'react-native';
import { QuizButton } from '@/features/styleQuiz/controls/QuizButton';
import { QuizLink } from '@/features/styleQuiz/controls/QuizLink';
import type { PressChoice, VorerozivoroPage } from '@/features/styleQuiz/conversation/types';
import { quizText } from '@/features/styleQuiz/quizStyles';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { BalancedText } from '@/platform/text/BalancedText';
import { BenefitOptions } from './BenefitOptions';
import { CoverPage } from './CoverPage';

const texts = keys.vorerozivoro;

/**
 * Translated once, when the module loads. Each icon has its own size, because the drawings differ
 * in proportion.
 */
const BENEFITS = [
  { title: string(texts.introBrands), image: { source: assetsImages.shirtIcon, width: 21, height: 18 } },
  { title: string(texts.introStyles), image: { source: assetsImages.hanger, width: 25, height: 19 } },
  {
    title: string(texts.introInterests),
    image: { source: assetsImages.filterButton, width: 20, height: 20 },
  },
];

interface Props {
  pageData: VorerozivoroPage;
  topBarHeight: number;
  /**
   * Holds back the entrances of the cover's parts, and is read on the first render only.
   */
  animationDelay: number;
  pageContentAnimX: Animated.Value;
  pageContentAnimOpacity: Animated.Value;
  /**
   * Disables the start button while it is true.
   */
  isLeaving: boolean;
  onPressChoice: PressChoice;
  skipStyleQuiz: () => void;
}

export function StartPage({ pageData, pageContentAnimX, pageContentAnimOpacity, ...props }: Props) {
  async function onStartStyleQuiz() {
    // The questions may be null or empty, and a question may lack its text, which serves as its
    // id. In each of these cases the press sends nothing.
    const question = pageData.questions?.[0];
    const choice = question?.choices?.[0];
    if (choice && question.question) await props.onPressChoice(choice, question.question);
  }

  return (
    <Animated.View
      style={[
        styles.page,
        { opacity: pageContentAnimOpacity, transform: [{ translateX: pageContentAnimX }] },
      ]}
    >
      <CoverPage
        topBarHeight={props.topBarHeight}
        animationDelay={props.animationDelay}
        message={<BalancedText style={quizText.body}>{string(texts.introDescription)}</BalancedText>}
        benefits={<BenefitOptions options={BENEFITS} itemDividerStyles={styles.divider} />}
      >
        <QuizButton
          text={string(texts.startNow)}
          disabled={props.isLeaving}
          handleOnPress={onStartStyleQuiz}
        />
        <QuizLink text={string(texts.skipForNow)} onPress={props.skipStyleQuiz} />
      </CoverPage>
    </Animated.View>
  );
}

/**
 * The icons are 18 to 20 high against the badge's 23, so the line between them sits 2 points
 * higher than the default to meet their middle.
 */
const styles = StyleSheet.create({ page: { flex: 1 }, divider: { marginTop: 9 } });
