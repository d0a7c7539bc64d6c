/*
 * Draws one answer of the quiz as a checkbox tile, with its picture, its description and a frame
 * when it is selected. It keeps no state: a press is only reported, and the frame appears when the
 * parent passes a changed `choice`.
 */
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { VorerozivoroChoice } from '@/features/styleQuiz/conversation/types';
import { getMyStyleQuizColor } from '@/features/styleQuiz/quizStyles';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontScript } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { Image } from '@/platform/image/Image';

interface Props {
  choice: VorerozivoroChoice;
  /**
   * Drops the visible text alone; the description stays in the accessibility label.
   */
  hideTitle?: boolean;
  titleSize: number;
  style: StyleProp<ViewStyle>;
  onPress: () => void;
}

export function ChoiceTile({ choice, hideTitle, titleSize, style, onPress }: Props) {
  const { description, image, selected = false } = choice;
  // Filtering the label's parts avoids a stray comma when there is no description. An image that
  // does not start with `http` is left out, and the tile's background shows instead. The frame
  // comes last, so it lies over the picture.
  return (
    <Pressable
      role="checkbox"
      aria-checked={selected}
      aria-label={[string(keys.accessibilityLabels.styleQuizOption), description].filter(Boolean).join(', ')}
      onPress={onPress}
      style={[styles.tile, style]}
    >
      {image?.startsWith('http') ? (
        <Image source={image} contentFit="cover" style={StyleSheet.absoluteFill} />
      ) : null}
      {hideTitle ? null : (
        <Text allowFontScaling={false} style={[styles.title, { fontSize: titleSize }]}>
          {description}
        </Text>
      )}
      {selected ? <View style={styles.frame} /> : null}
    </Pressable>
  );
}

/**
 * The title's `lineHeight` is 40 whatever `titleSize` is, which leaves room for the 30 and 32 that
 * the choices pass.
 */
const styles = StyleSheet.create({
  tile: { justifyContent: 'flex-end', backgroundColor: palette.textPrimary },
  title: {
    paddingLeft: 12,
    paddingBottom: 6,
    fontFamily: fontScript,
    lineHeight: 40,
    color: getMyStyleQuizColor(),
  },
  frame: { ...StyleSheet.absoluteFill, borderWidth: 4, borderColor: getMyStyleQuizColor() },
});
