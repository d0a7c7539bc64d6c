/*
 * Gives the shared `CTAButton` the quiz's look, with border, label and loading indicator in one
 * colour, while the caller supplies only the text, the action and whether it is disabled.
 */
import { StyleSheet } from 'react-native';
import { CTAButton, type CTAButtonProps } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { getMyStyleQuizColor } from '@/features/styleQuiz/quizStyles';
import { fontFamilyMedium } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';

/**
 * Read once, when the module loads, and shared by the indicator and both styles.
 */
const color = getMyStyleQuizColor();

/** A call to action that lets the quiz's picture show through. */
export const QuizButton = (props: Pick<CTAButtonProps, 'text' | 'handleOnPress' | 'disabled'>) => (
  <CTAButton
    {...props}
    enableLoading
    type={CTAButtonTypes.secondary}
    activityIndicatorColor={color}
    style={styles.button}
    styleText={styles.label}
  />
);

const styles = StyleSheet.create({
  button: { alignSelf: 'stretch', borderColor: color, backgroundColor: palette.fullTransparent },
  label: { fontFamily: fontFamilyMedium, color },
});
