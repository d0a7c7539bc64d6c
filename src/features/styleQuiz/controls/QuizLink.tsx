/*
 * Draws a line of text in the quiz's caption style that acts as a button.
 */
import { Pressable, type StyleProp, Text, type TextStyle } from 'react-native';
import { quizText } from '@/features/styleQuiz/quizStyles';
import { HIT_SLOP } from '@/foundation/constants/layout';

interface Props {
  text: string;
  onPress: () => unknown;
  disabled?: boolean;
  style?: StyleProp<TextStyle>;
}

/**
 * The press event is dropped, so a handler with optional parameters is not handed one by mistake.
 */
export const QuizLink = ({ text, onPress, disabled, style }: Props) => (
  <Pressable role="button" hitSlop={HIT_SLOP} disabled={disabled} onPress={() => onPress()}>
    <Text style={[quizText.caption, style]}>{text}</Text>
  </Pressable>
);
