/*
 * Draws a text as nested runs and gives the highlight style to those that highlightStr marks as
 * matches.
 */
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { highlightStr } from './highlightStr';

interface Props {
  text: string;
  query: string;
  style?: StyleProp<TextStyle>;
  highlightStyle?: StyleProp<TextStyle>;
}

export function HighlightedText({ text, query, style, highlightStyle }: Props) {
  // Each run is keyed by where it ends: runs of 3 and 2 characters get the keys 3 and 5.
  let offset = 0;
  const runs = highlightStr(text, query).map(({ str, isHighlight }) => {
    offset += str.length;
    return (
      <Text key={offset} style={isHighlight && highlightStyle}>
        {str}
      </Text>
    );
  });
  return <Text style={style}>{runs}</Text>;
}
