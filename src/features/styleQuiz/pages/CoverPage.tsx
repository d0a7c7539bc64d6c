/*
 * Builds the page as a column: a scroll view with the carousel, the title picture, the message and
 * the benefits, and under it the actions and a spacer. All but the carousel and the spacer are
 * wrapped in an entrance animation, and each begins a fixed time after the one above it. The pages
 * that use it supply the message, the benefits and the actions, and may put off the whole
 * sequence.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { getMyStyleQuizColor } from '@/features/styleQuiz/quizStyles';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { LoopCarousel } from './LoopCarousel';
import { SlideDownAnimController } from './SlideDownAnimController';

/**
 * Shorter than the 1000 ms that one entrance lasts, so each part starts when the one before is
 * halfway.
 */
const ENTRANCE_GAP_MS = 500;

interface Props {
  topBarHeight: number;
  /**
   * Counts only on the first render, since each entrance holds on to the delay it started with.
   */
  animationDelay?: number;
  message: ReactNode;
  benefits: ReactNode;
}

/** The layout of the quiz's first and last page. Its children are the actions, which stay in view on a short screen. */
export function CoverPage({ animationDelay = 0, children, ...props }: PropsWithChildren<Props>) {
  // With an animationDelay of 200, places 0 to 3 start at 200, 700, 1200 and 1700 ms.
  const delayOf = (place: number) => animationDelay + place * ENTRANCE_GAP_MS;

  return (
    <View style={[styles.page, { paddingTop: props.topBarHeight }]}>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <LoopCarousel />
        <SlideDownAnimController delay={delayOf(0)}>
          <Image
            accessible
            role="img"
            aria-label={string(keys.plp.myStyle)}
            source={assetsImages.myStyleTitle}
            resizeMode="contain"
            tintColor={getMyStyleQuizColor()}
            style={styles.title}
          />
        </SlideDownAnimController>
        <SlideDownAnimController delay={delayOf(1)}>
          <View style={styles.message}>{props.message}</View>
        </SlideDownAnimController>
        <SlideDownAnimController delay={delayOf(2)}>{props.benefits}</SlideDownAnimController>
      </ScrollView>
      <SlideDownAnimController delay={delayOf(3)}>
        <View style={styles.actions}>{children}</View>
      </SlideDownAnimController>
      <View style={styles.floor} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingTop: 12, paddingBottom: 13 },
  title: { width: 217, height: 102, alignSelf: 'center', marginTop: 16 },
  message: { gap: 6, marginTop: 8, marginBottom: 26, paddingHorizontal: 10 },
  actions: { alignItems: 'center', gap: 20, paddingTop: 12, paddingBottom: 12, paddingHorizontal: 20 },
  // Gives way before the content has to scroll.
  floor: { height: 58, flexShrink: 1000 },
});
