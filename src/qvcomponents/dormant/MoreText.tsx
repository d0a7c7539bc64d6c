/*
 * Shows a long text cut to a number of characters, with a control that switches between the cut
 * and the full text. One flag, `shouldShowMore`, is true while the text is cut and decides the
 * visible text, the label and what a press does next. A custom outward section receives that flag
 * and the press handler, and takes the place of the built-in control.
 */
import { memo, type ReactNode, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { tr, trKeys } from '@/qvcomponents/translations';

export interface MoreTextProps {
  text: string;
  numberOfCharacters: number;
  /** The control stands below the text ("outward"), or runs on in the same paragraph. */
  format?: 'outward' | 'inward';
  textMore?: string;
  textLess?: string;
  textStyle?: StyleProp<TextStyle>;
  textMoreLessStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  renderMoreLessOutwardSection?: (shouldShowMore: boolean, handlePress: () => void) => ReactNode;
}

export const MoreText = memo(function MoreText({ text, numberOfCharacters, ...props }: MoreTextProps) {
  const [shouldShowMore, setShouldShowMore] = useState(true);
  // A style from the caller replaces the default instead of merging with it; the control and the
  // container work the same way.
  const textStyle = props.textStyle ?? MoreTextStyles.text;
  // A text of exactly the limit counts as fitting, and gets neither control nor container. The
  // state hook has to stay above this return, so that hooks run in the same order when the text
  // grows.
  if (text.length <= numberOfCharacters) return <Text style={textStyle}>{text}</Text>;

  const handlePress = () => setShouldShowMore(!shouldShowMore);
  // Cuts at the exact count, even inside a word, and adds no ellipsis.
  const visibleText = shouldShowMore ? text.slice(0, numberOfCharacters) : text;
  const label = shouldShowMore
    ? (props.textMore ?? tr.string(trKeys.keldane.moreText.readMore))
    : (props.textLess ?? tr.string(trKeys.keldane.moreText.readLess));
  const labelText = <Text style={props.textMoreLessStyle ?? MoreTextStyles.textMoreLess}>{label}</Text>;
  // Inward, this wraps the whole paragraph, so pressing the text toggles it too.
  const control = (content: ReactNode) => (
    <TouchableOpacity accessibilityRole="button" aria-label={label} activeOpacity={0.5} onPress={handlePress}>
      {content}
    </TouchableOpacity>
  );

  return (
    <View style={props.containerStyle ?? MoreTextStyles.container}>
      {props.format === 'inward' ? (
        control(
          <Text style={textStyle}>
            {visibleText} {labelText}
          </Text>,
        )
      ) : (
        <>
          <Text style={textStyle}>{visibleText}</Text>
          {props.renderMoreLessOutwardSection
            ? props.renderMoreLessOutwardSection(shouldShowMore, handlePress)
            : control(labelText)}
        </>
      )}
    </View>
  );
});

export const MoreTextStyles = StyleSheet.create({
  container: { alignItems: 'flex-start' },
  text: { textAlign: 'left' },
  textMoreLess: { color: '#0066DB', marginTop: 5 },
});
