/*
 * Draws a text with an optional link and subtitle. The text is picked by language first, then set
 * in one of two text components, and wrapped in a Touchable only if a link, a subtitle or a
 * container style calls for it.
 */
import { memo } from 'react';
import { StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useLink } from '@/features/engagement/actions/useLink';
import { BalancedText } from '@/platform/text/BalancedText';
import { FlowingText } from '@/platform/text/FlowingText';
import { isEmpty } from '@/platform/utils/isEmpty';
import { Touchable } from './Touchable';
import { type LocalizedText, useShownText } from './useShownText';

interface StyledText {
  text?: string;
  textStyle?: TextStyle;
  containerStyle?: ViewStyle;
}

export interface TextBlockProps extends StyledText, LocalizedText {
  link?: string;
  subtitle?: StyledText;
  maxFontSizeMultiplier?: number;
}

export const TextBlock = memo(function TextBlock(props: TextBlockProps) {
  const { textStyle, containerStyle, link, subtitle, maxFontSizeMultiplier } = props;
  // The chosen text is also the label of the pressable box, so both are in the same language.
  const text = useShownText(props);
  // Only what lies over a picture has a limit, and that is a title.
  const Words = maxFontSizeMultiplier ? BalancedText : FlowingText;
  // Runs before the early return below, since hooks may not be skipped, and its result helps
  // decide that return.
  const openLink = useLink(link);
  // An empty text gives null instead of an empty line, and a subtitle can still be drawn without
  // it.
  const words = text ? (
    <Words maxFontSizeMultiplier={maxFontSizeMultiplier} style={[styles.text, textStyle]}>
      {text}
    </Words>
  ) : null;
  // Most texts are only that, and a page has many.
  if (!openLink && !subtitle && isEmpty(containerStyle)) return words;

  return (
    <Touchable onPress={openLink} label={text} style={containerStyle}>
      {words}
      {subtitle ? (
        <View style={subtitle.containerStyle}>
          <Words maxFontSizeMultiplier={maxFontSizeMultiplier} style={[styles.text, subtitle.textStyle]}>
            {subtitle.text}
          </Words>
        </View>
      ) : null}
    </Touchable>
  );
});

const styles = StyleSheet.create({ text: { color: '#000' } });
