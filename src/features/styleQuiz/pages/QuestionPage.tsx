/*
 * Shows one page of questions, with the steps indicator above and, between chapters, a transition
 * picture. QuestionPage handles scrolling, the back key and the fading, while PageContent pairs
 * each question's header with the control that suits it. Presses and page turns go to the
 * conversation, and its page comes back as a prop. The transition supplies the animated values and
 * tells when the page must take no input.
 */
import { Fragment, useEffect, useRef } from 'react';
import { Animated, ScrollView, StyleSheet, Text, View } from 'react-native';
import {
  VorerozivoroButtonsChoices,
  VorerozivoroMultiSelectChoices,
  VorerozivoroSliderChoices,
} from '@/features/styleQuiz/controls/choices';
import { QuizLink } from '@/features/styleQuiz/controls/QuizLink';
import { VorerozivoroActionButtons } from '@/features/styleQuiz/controls/VorerozivoroActionButtons';
import { VorerozivoroStepsIndicator } from '@/features/styleQuiz/controls/VorerozivoroStepsIndicator';
import {
  hasNothingSelected,
  isBrandsPage,
  isCarouselPage,
  sendsAtOnce,
  takesSeveral,
} from '@/features/styleQuiz/conversation/quizDocument';
import { SHOPPING_FOR_PAGE_SLUG } from '@/features/styleQuiz/conversation/slugs';
import type { VorerozivoroPage, VorerozivoroQuestion } from '@/features/styleQuiz/conversation/types';
import type { Conversation } from '@/features/styleQuiz/conversation/useConversation';
import { TransitionImage } from '@/features/styleQuiz/engine/TransitionImage';
import type { PageTransition } from '@/features/styleQuiz/engine/usePageTransition';
import { quizText } from '@/features/styleQuiz/quizStyles';
import { useBackKey } from '@/foundation/hooks/useBackKey';
import { keys, string } from '@/foundation/i18n/i18n';
import { ArrivingHeading } from '@/foundation/theme/ArrivingHeading';

const texts = keys.vorerozivoro;

/**
 * Decides for both the back button and Android's back key, so the two agree. The page with this
 * slug is never gone back from, even if it is marked as returnable.
 */
const canGoBack = ({ canReturn, slug }: VorerozivoroPage) =>
  Boolean(canReturn) && slug !== SHOPPING_FOR_PAGE_SLUG;

interface PageProps {
  page: VorerozivoroPage;
  conversation: Conversation;
}

/**
 * A carousel page gets the slider whatever its question says. Beyond that only Slider and
 * MultiSelect have controls of their own; another value, such as Dropdown, or none at all falls to
 * the buttons.
 */
function choicesControl(page: VorerozivoroPage, { showAs }: VorerozivoroQuestion) {
  if (isCarouselPage(page) || showAs === 'Slider') return VorerozivoroSliderChoices;
  return showAs === 'MultiSelect' ? VorerozivoroMultiSelectChoices : VorerozivoroButtonsChoices;
}

function QuestionHeader({ page, question, conversation }: PageProps & { question: VorerozivoroQuestion }) {
  const { description, showAs, choices } = question;
  // Choices in a single row take less height, so their header is set lower, 90 from the top in
  // place of 35. A MultiSelect question counts only with exactly two choices; with three it keeps
  // the usual margin.
  const isOneRow =
    isCarouselPage(page) || showAs === 'Slider' || (showAs === 'MultiSelect' && choices?.length === 2);

  // The hint to select and apply is left out where a press already sends the answer. On a brands
  // page a link to skip joins it, which calls the same onCompletePage as the main button.
  return (
    <View style={[styles.header, isOneRow && styles.lowerHeader]}>
      {description ? <ArrivingHeading style={quizText.title}>{description}</ArrivingHeading> : null}
      <View style={styles.hint}>
        {sendsAtOnce(question) ? null : (
          <Text style={quizText.caption}>{string(texts.selectApplyChoices)}</Text>
        )}
        {isBrandsPage(page) ? (
          <>
            <Text style={quizText.caption}>{string(texts.or)}</Text>
            <QuizLink
              text={string(texts.skipThisStep)}
              onPress={conversation.onCompletePage}
              style={styles.skip}
            />
          </>
        ) : null}
      </View>
    </View>
  );
}

function PageContent({ page, conversation }: PageProps) {
  const questions = page.questions ?? [];
  // Judged over the whole page, not for each question, because the buttons below serve all of its
  // questions together.
  const isEmpty = hasNothingSelected(page);

  // The action buttons are needed once a single question takes several choices, or on a carousel
  // page. With nothing selected the main button is disabled, except on a brands page, where it
  // stays active and turns into a skip button.
  return (
    <>
      {questions.map((question) => {
        // One of three components defined elsewhere, so it stays the same from render to render
        // and keeps its state. A component created here would be mounted anew each time.
        const Choices = choicesControl(page, question);
        return (
          <Fragment key={question.question}>
            <QuestionHeader page={page} question={question} conversation={conversation} />
            <Choices
              choicesData={question.choices ?? []}
              questionId={question.question}
              hideTitle={isBrandsPage(page)}
              vorerozivoroDataUpdating={conversation.vorerozivoroDataUpdating}
              onPressChoice={conversation.onPressChoice}
            />
          </Fragment>
        );
      })}
      {questions.some((question) => isCarouselPage(page) || takesSeveral(question)) ? (
        <VorerozivoroActionButtons
          disablePrimaryButton={isEmpty && !isBrandsPage(page)}
          isCompleteButtonSkip={isEmpty && isBrandsPage(page)}
          handlePressPrimaryButton={conversation.onCompletePage}
          handlePressSecondaryButton={canGoBack(page) ? conversation.returnToPreviousPage : undefined}
        />
      ) : null}
    </>
  );
}

export function QuestionPage({ page, conversation, transition }: PageProps & { transition: PageTransition }) {
  const { motion, chapter, isChangingPage } = transition;
  const scrollView = useRef<ScrollView>(null);

  // The jump to the top comes as a change begins and without animation, so the next page doesn't
  // open halfway down. When the change ends the effect runs again and does nothing.
  useEffect(() => {
    if (isChangingPage) scrollView.current?.scrollTo({ y: 0, animated: false });
  }, [isChangingPage]);

  // Where a question can be gone back to, Android's back key does that and keeps the quiz open.
  const goBack = () => {
    // The handler stays in place during a change and merely ignores the press, so a second press
    // can't go back two pages.
    if (!isChangingPage) void conversation.returnToPreviousPage();
  };
  useBackKey(canGoBack(page) ? goBack : undefined);

  // The steps indicator lies outside the fading content and has its own motion. The content is
  // keyed by its page, so a new page mounts fresh controls and none of the old ones' state carries
  // over.
  return (
    <ScrollView ref={scrollView} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <Animated.View style={{ opacity: motion.stepsOpacity, transform: [{ translateY: motion.stepsY }] }}>
        <VorerozivoroStepsIndicator currentPageData={page} />
      </Animated.View>
      {/* A page that is on its way out, or not yet in, takes no presses. */}
      <Animated.View
        aria-hidden={isChangingPage}
        style={[
          isChangingPage && styles.inert,
          { opacity: motion.contentOpacity, transform: [{ translateY: motion.contentY }] },
        ]}
      >
        <PageContent key={page.page ?? page.currentStep} page={page} conversation={conversation} />
      </Animated.View>
      {chapter ? <TransitionImage chapter={chapter} /> : null}
    </ScrollView>
  );
}

/**
 * The growing content fills the screen when a page is short, and still scrolls when it is long.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: 50 },
  inert: { pointerEvents: 'none' },
  header: { gap: 12, marginTop: 35, paddingHorizontal: 20 },
  lowerHeader: { marginTop: 90 },
  hint: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 7 },
  skip: { textDecorationLine: 'underline' },
});
