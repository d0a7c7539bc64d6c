import { Text, type TextProps } from 'react-native';

/** A message, whose last line is never a single word where the lines before can spare some. */
export const BalancedText = (props: TextProps) => (
  <Text textBreakStrategy="balanced" lineBreakStrategyIOS="push-out" {...props} />
);
