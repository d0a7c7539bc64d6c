import { Children, type ReactNode } from 'react';
import { Text, type TextProps } from 'react-native';
import { joinLastWords } from './joinLastWords';

function joinLastPart(children: ReactNode): ReactNode {
  if (typeof children === 'string') return joinLastWords(children);
  const lastPlace = Children.count(children) - 1;
  return Children.map(children, (part, place) =>
    place === lastPlace && typeof part === 'string' ? joinLastWords(part) : part,
  );
}

/** A heading or a message, whose last line is never a single word where the lines before can spare some. */
export const BalancedText = ({ children, ...props }: TextProps) => (
  <Text textBreakStrategy="balanced" lineBreakStrategyIOS="push-out" {...props}>
    {joinLastPart(children)}
  </Text>
);
