import { type PropsWithChildren, type ReactNode, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { getMyStyleQuizColor } from '@/features/styleQuiz/quizStyles';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { LOOP_HEIGHT, LoopCarousel } from './LoopCarousel';
import { SlideDownAnimController } from './SlideDownAnimController';

const ENTRANCE_GAP_MS = 500;

interface Props {
  topBarHeight: number;
  animationDelay?: number;
  message: ReactNode;
  benefits: ReactNode;
  /** The height kept for all but the carousel; what is left goes above the actions, but at least `minimumGap`. */
  reservedHeight: number;
  minimumGap: number;
}

/** The layout of the quiz's first and last page. Its children are the actions. */
export function CoverPage({ animationDelay = 0, children, ...props }: PropsWithChildren<Props>) {
  const [height, setHeight] = useState(0);
  const gap = Math.max(props.minimumGap, height - (LOOP_HEIGHT + props.reservedHeight));
  const delayOf = (place: number) => animationDelay + place * ENTRANCE_GAP_MS;

  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      style={{ marginTop: props.topBarHeight }}
      contentContainerStyle={styles.content}
      onLayout={({ nativeEvent: { layout } }) => setHeight((held) => Math.max(held, layout.height))}
    >
      <LoopCarousel />
      <SlideDownAnimController delay={delayOf(0)}>
        <Image
          accessibilityLabel={string(keys.plp.myStyle)}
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
      <SlideDownAnimController delay={delayOf(3)}>
        <View style={[styles.actions, { marginTop: gap }]}>{children}</View>
      </SlideDownAnimController>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 20, paddingBottom: 20 },
  title: { width: 217, height: 102, alignSelf: 'center', marginTop: 16 },
  message: { gap: 6, marginTop: 8, marginBottom: 26, paddingHorizontal: 10 },
  actions: { alignItems: 'center', gap: 20, paddingHorizontal: 20 },
});
