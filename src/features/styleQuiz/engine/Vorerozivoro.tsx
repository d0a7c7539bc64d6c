/*
 * Puts the quiz on screen: a background, one page over it, and an error banner when a step or a
 * save has failed. `useVorerozivoro` supplies the state and the handlers, and this component only
 * picks the page from the held document. The page kinds are tried in order: no page, finished,
 * intro, then any question. Motion and timing come from the transition, which also decides when a
 * new document is held.
 */
import { StyleSheet, View } from 'react-native';
import { HeaderComponent } from '@/features/shell/TopBar/HeaderComponent';
import { isFinished, isIntroPage } from '@/features/styleQuiz/conversation/quizDocument';
import { EndPage } from '@/features/styleQuiz/pages/EndPage';
import { ErrorPage } from '@/features/styleQuiz/pages/ErrorPage';
import { QuestionPage } from '@/features/styleQuiz/pages/QuestionPage';
import { StartPage } from '@/features/styleQuiz/pages/StartPage';
import type { VorerozivoroProps } from '@/features/styleQuiz/types';
import { useTopBarHeight } from '@/foundation/hooks/useTopBarHeight';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { Notification } from '@/foundation/toast/Notification';
import { QuizBackground } from './QuizBackground';
import { useVorerozivoro } from './useVorerozivoro';

/** The style quiz. Its pages, their order and their branching are the quiz service's. */
export function Vorerozivoro(props: VorerozivoroProps) {
  const quiz = useVorerozivoro(props);
  const topBarHeight = useTopBarHeight();
  const { conversation, transition } = quiz;
  const { page, answer } = conversation;

  function renderPage() {
    if (!page) {
      // Without a page the quiz is either still loading, which shows just the background, or
      // stuck. It is stuck when the first request failed, or when an answer came and the
      // transition ended without holding it.
      const isStuck = conversation.hasFirstLoadFailed || (answer && !transition.isChangingPage);
      return isStuck ? <ErrorPage onSkip={quiz.leave} /> : null;
    }
    // Skipping is offered here only after a save has failed, so that a member whose answers cannot
    // be saved still has a way out.
    if (isFinished(page)) {
      return (
        <EndPage
          topBarHeight={topBarHeight}
          userName={quiz.userName}
          completeStyleQuiz={quiz.completeStyleQuiz}
          skipStyleQuiz={quiz.hasSaveFailed ? quiz.leave : undefined}
        />
      );
    }
    // The intro has no top bar and moves with its own animated values, apart from those of the
    // question pages.
    if (isIntroPage(page)) {
      return (
        <StartPage
          pageData={page}
          topBarHeight={topBarHeight}
          animationDelay={props.externalLoaderTimeout}
          pageContentAnimX={transition.motion.introX}
          pageContentAnimOpacity={transition.motion.introOpacity}
          isLeaving={transition.isChangingPage}
          onPressChoice={conversation.onPressChoice}
          skipStyleQuiz={quiz.handleSkipStyleQuiz}
        />
      );
    }
    return (
      <>
        <HeaderComponent
          inverseTopBar
          hideRightActions
          title={string(keys.vorerozivoro.theStyleQuiz)}
          titleStyles={styles.title}
          containerStyles={[styles.topBar, { marginTop: topBarHeight }]}
          backButtonHandler={quiz.onPressTopBarBackButton}
        />
        <QuestionPage page={page} conversation={conversation} transition={transition} />
      </>
    );
  }

  // The background stays outside `renderPage`, so it remains mounted while pages change and can
  // fade from one picture to the next. The banner comes last and lies over the page without
  // replacing it.
  return (
    <View style={styles.quiz}>
      <QuizBackground picture={transition.background} />
      {renderPage()}
      {conversation.showsError ? (
        <Notification type="error" containerStyle={styles.banner}>
          {string(keys.errors.common)}
        </Notification>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  quiz: { flex: 1, overflow: 'hidden' },
  topBar: { backgroundColor: palette.fullTransparent },
  title: { color: palette.textButtonLabelPrimary },
  banner: { position: 'absolute', top: 0 },
});
