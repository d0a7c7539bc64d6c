import { Children } from 'react';
import { Text, type TextProps } from 'react-native';
import { joinLastWords } from './joinLastWords';

/** A heading or a message, whose last line is never a single word where the lines before can spare some. */
export function BalancedText({ children, ...props }: TextProps) {
  const lastPlace = Children.count(children) - 1;
  return (
    <Text textBreakStrategy="balanced" lineBreakStrategyIOS="push-out" {...props}>
      {Children.map(children, (part, place) =>
        place === lastPlace && typeof part === 'string' ? joinLastWords(part) : part,
      )}
    </Text>
  );
}
