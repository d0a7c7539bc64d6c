/*
 * Builds the bodies of sample modals from style guide texts. SamplePage puts the long filler and
 * then its children into a scroll view, and passes its caller the scroll events and a style slot
 * that accepts animated values. OneText is the short body without scrolling, and shares the page
 * padding.
 */
import type { ComponentProps, PropsWithChildren } from 'react';
import { Animated, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { keys, string } from '@/foundation/i18n/i18n';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { Description, SectionTitle } from '@/screens/Foundations/Section';

const guide = keys.monogramming.styleGuide;

/**
 * The literal union lets the compiler check the built keys: 2 reads `sectionTitle2` and
 * `sectionText2`.
 */
const Passage = ({ number }: { number: 1 | 2 | 3 | 4 }) => (
  <>
    <SectionTitle>{string(guide[`sectionTitle${number}`])}</SectionTitle>
    <Description>{string(guide[`sectionText${number}`])}</Description>
  </>
);

/**
 * SampleText renders this twice for length; the keys 2 to 4 don't clash, as each instance has its
 * own list.
 */
const LaterPassages = () => ([2, 3, 4] as const).map((number) => <Passage key={number} number={number} />);

/** Filler that is long enough to scroll. */
const SampleText = () => (
  <>
    <Description>{string(guide.introText1)}</Description>
    <Description>{string(guide.introText2)}</Description>
    <Passage number={1} />
    <LaterPassages />
    <LaterPassages />
  </>
);

interface SamplePageProps extends Pick<ScrollViewProps, 'onScroll'> {
  style: ComponentProps<typeof Animated.View>['style'];
}

/** The body of a sample modal: the filler, and then `children`. */
export function SamplePage({ onScroll, style, children }: PropsWithChildren<SamplePageProps>) {
  // A throttle of 16 ms allows about one scroll event per frame at 60 frames a second.
  return (
    <ScrollView tabIndex={0} onScroll={onScroll} scrollEventThrottle={16}>
      <Animated.View style={[styles.page, style]}>
        <SampleText />
        {children}
      </Animated.View>
    </ScrollView>
  );
}

/** The body of a sample's second screen. */
export const OneText = ({ text }: { text: string }) => (
  <View style={styles.page}>
    <Description>{text}</Description>
  </View>
);

const styles = StyleSheet.create({
  page: { gap: 24, paddingHorizontal: 20, paddingTop: 30, paddingBottom: 150 },
});
