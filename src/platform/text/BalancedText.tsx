import { Children, type ReactNode } from 'react';
import type { TextProps } from 'react-native';
import { joinLastWords } from './joinLastWords';
import { textFor } from './LimitedText';

function joinLastPart(children: ReactNode): ReactNode {
  if (typeof children === 'string') return joinLastWords(children);
  const lastPlace = Children.count(children) - 1;
  return Children.map(children, (part, place) =>
    place === lastPlace && typeof part === 'string' ? joinLastWords(part) : part,
  );
}

/** A heading or a message, whose last line is never a single word where the lines before can spare some. */
export function BalancedText({ children, ...props }: TextProps) {
  const Words = textFor(props);
  return (
    <Words textBreakStrategy="balanced" lineBreakStrategyIOS="push-out" {...props}>
      {joinLastPart(children)}
    </Words>
  );
}
