/*
 * Plays the change from the shown page to the page of a new answer. Each new `answer` starts a
 * sequence: the old content leaves, the document is passed to `hold` so that the new page renders,
 * and its content enters. A chapter picture may run between the last two. `entered` records the
 * document whose sequence is over, and comparing it with `answer` tells the screen whether a
 * change is under way.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { isFinished, isIntroPage, lastPageOf } from '@/features/styleQuiz/conversation/quizDocument';
import { INTERESTS_SLUG } from '@/features/styleQuiz/conversation/slugs';
import type { VorerozivoroData, VorerozivoroPage } from '@/features/styleQuiz/conversation/types';
import type { Conversation } from '@/features/styleQuiz/conversation/useConversation';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { animate } from './animate';
import { backgroundOf, FIRST_BACKGROUND } from './QuizBackground';
import { type Chapter, TRANSITION_IMAGE_MS } from './TransitionImage';

const SWAP_MS = 400;
const END_SWAP_MS = 700;
const ENTRY_DELAY_MS = 100;
/**
 * Pages move downwards through the screen: content leaves to 30 below its place, and the next
 * starts 60 above it.
 */
const LEAVE_Y = 30;
const ENTER_Y = -60;
const INTRO_LEAVE_X = -65;

const createMotion = () => ({
  // The intro has values of its own: a value stops moving when the last view that uses it goes.
  introX: new Animated.Value(0),
  introOpacity: new Animated.Value(1),
  contentY: new Animated.Value(0),
  contentOpacity: new Animated.Value(0),
  stepsY: new Animated.Value(ENTER_Y),
  stepsOpacity: new Animated.Value(0),
});

type PageMotion = ReturnType<typeof createMotion>;

const leave = (y: Animated.Value, opacity: Animated.Value) =>
  animate(500, [
    [y, LEAVE_Y, 'quiz'],
    [opacity, 0, 'ease'],
  ]);

const enter = (y: Animated.Value, opacity: Animated.Value) =>
  animate(800, [
    [y, 0, 'quiz'],
    [opacity, 1, 'ease'],
  ]);

const introOutAnimation = ({ introX, introOpacity }: PageMotion) =>
  animate(SWAP_MS, [
    [introX, INTRO_LEAVE_X, 'ease'],
    [introOpacity, 0, 'ease'],
  ]);

function chapterOpenedBy(page: VorerozivoroPage, displayedStep: number): Chapter | undefined {
  if (page.slug === INTERESTS_SLUG) return 'interests';
  // The step is that of the page being left, so the style picture plays on the way out of step 2.
  // The interests page has its own picture whatever the step.
  return displayedStep === 2 ? 'style' : undefined;
}

/** Takes the shown page out and each answer's page in. */
export function usePageTransition({ answer, hold, page: shown }: Conversation) {
  // The initialiser runs once, so the animated values stay the same ones through every render.
  const [motion] = useState(createMotion);
  const [background, setBackground] = useState(FIRST_BACKGROUND);
  const [chapter, setChapter] = useState<Chapter>();
  const [entered, setEntered] = useState<VorerozivoroData>();

  const play = useEffectEvent((document: VorerozivoroData, after: (ms: number, act: () => void) => void) => {
    const page = lastPageOf(document);
    // Before anything is shown this counts as step 1, so a first answer further on takes the
    // intro's way out.
    const displayedStep = shown?.currentStep ?? 1;
    const show = () => {
      hold(document);
      setEntered(document);
    };

    if (page && isFinished(page)) {
      leave(motion.contentY, motion.contentOpacity);
      leave(motion.stepsY, motion.stepsOpacity);
      setBackground(FIRST_BACKGROUND);
      // Longer than the 500 ms of `leave`, so the old page is gone before the end page takes over.
      after(END_SWAP_MS, show);
    } else if (page && isIntroPage(page)) {
      // The values may still stand where `introOutAnimation` left them, so they are put back
      // before the intro shows, at once and without an entry.
      motion.introX.setValue(0);
      motion.introOpacity.setValue(1);
      show();
    } else if (page && page.currentStep > 1) {
      const opened = chapterOpenedBy(page, displayedStep);
      if (displayedStep > 1) leave(motion.contentY, motion.contentOpacity);
      else introOutAnimation(motion);
      setBackground(backgroundOf(page));
      // The new page is mounted invisible and above its place, ready to enter. Setting a value
      // also stops the animation on it, which matters because `leave` lasts 500 ms and this runs
      // at 400.
      after(SWAP_MS, () => {
        motion.contentY.setValue(ENTER_Y);
        motion.contentOpacity.setValue(0);
        setChapter(opened);
        hold(document);
      });
      // Counted from the start of the change: 500 ms without a chapter picture, 2800 ms with one.
      after(SWAP_MS + (opened ? TRANSITION_IMAGE_MS : ENTRY_DELAY_MS), () => {
        setChapter(undefined);
        setEntered(document);
        enter(motion.contentY, motion.contentOpacity);
        enter(motion.stepsY, motion.stepsOpacity);
      });
    } else {
      // No page, or a first step that is not the intro: the document is not held, but the change
      // still counts as over, which lets the screen show its error page if it has nothing else.
      setEntered(document);
    }
  });

  useEffect(() => {
    const timers: ReturnType<typeof setTimeout>[] = [];
    if (answer) play(answer, (ms, act) => timers.push(setTimeout(act, ms)));
    // A newer answer, or unmounting, cancels the steps still to come, so an outdated document
    // cannot be held late.
    return () => timers.forEach(clearTimeout);
  }, [answer]);

  useEffect(
    () => () => {
      for (const value of Object.values(motion)) value.stopAnimation();
    },
    [motion],
  );

  // Documents are compared by identity, so this is true from the render that brings a new answer
  // until its sequence ends.
  return { motion, background, chapter, isChangingPage: answer !== entered };
}

export type PageTransition = ReturnType<typeof usePageTransition>;
