/*
 * Closes the quiz with thanks, a few benefits and a button that completes it, all set in the
 * shared cover layout. The button waits a moment before it calls completeStyleQuiz, and a failure
 * there is logged and not passed on. A link to skip appears once the parent hands over
 * skipStyleQuiz.
 */
import { StyleSheet } from 'react-native';
import { QuizButton } from '@/features/styleQuiz/controls/QuizButton';
import { QuizLink } from '@/features/styleQuiz/controls/QuizLink';
import { quizText } from '@/features/styleQuiz/quizStyles';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { ArrivingHeading } from '@/foundation/theme/ArrivingHeading';
import { sleep } from '@/foundation/utils/sleep';
import { BalancedText } from '@/platform/text/BalancedText';
import { BenefitOptions } from './BenefitOptions';
import { CoverPage } from './CoverPage';

/** Lets the button's spinner show before the work begins. */
const SPINNER_MS = 200;

const texts = keys.vorerozivoro;
/**
 * Translated once, when the module loads. Having no image, each of them gets the check badge.
 */
const BENEFITS = [texts.justForYou, texts.todayEdit, texts.featuredCategories].map((key) => ({
  title: string(key),
}));

interface Props {
  topBarHeight: number;
  userName?: string;
  completeStyleQuiz: () => Promise<void>;
  /** The way out, given once a save has failed. */
  skipStyleQuiz?: () => void;
}

export function EndPage({ topBarHeight, userName, completeStyleQuiz, skipStyleQuiz }: Props) {
  // The text may end in a comma that leads to the name: "Thank you," becomes "Thank you, Ann" with
  // a name, and "Thank you" without one. An empty name counts as none.
  const thankYou = string(texts.thankYou);
  // The promise lasts through the pause and the work, and is fulfilled even when the work fails.
  const onExplore = () => sleep(SPINNER_MS).then(completeStyleQuiz).catch(logError);

  return (
    <CoverPage
      topBarHeight={topBarHeight}
      message={
        <>
          <ArrivingHeading style={quizText.title}>
            {userName ? `${thankYou} ${userName}` : thankYou.replace(/,$/, '')}
          </ArrivingHeading>
          <BalancedText style={quizText.body}>{string(texts.completeDescription)}</BalancedText>
        </>
      }
      benefits={<BenefitOptions options={BENEFITS} itemContainerStyles={styles.benefit} />}
    >
      <QuizButton text={string(texts.explore)} handleOnPress={onExplore} />
      {skipStyleQuiz ? <QuizLink text={string(texts.skipForNow)} onPress={skipStyleQuiz} /> : null}
    </CoverPage>
  );
}

const styles = StyleSheet.create({ benefit: { minHeight: 33 } });
