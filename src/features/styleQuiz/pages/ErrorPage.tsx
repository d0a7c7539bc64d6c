/*
 * Shows the general error text in the middle of the page, with onSkip as the one way on, so a
 * parent that renders it must make that callback leave the quiz.
 */
import { StyleSheet, View } from 'react-native';
import { QuizButton } from '@/features/styleQuiz/controls/QuizButton';
import { quizText } from '@/features/styleQuiz/quizStyles';
import { keys, string } from '@/foundation/i18n/i18n';
import { AlertText } from '@/foundation/theme/AlertText';

export const ErrorPage = ({ onSkip }: { onSkip: () => void }) => (
  <View style={styles.page}>
    <AlertText style={quizText.body}>{string(keys.errors.common)}</AlertText>
    <QuizButton text={string(keys.vorerozivoro.skipForNow)} handleOnPress={onSkip} />
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center', gap: 24, padding: 40 } });
