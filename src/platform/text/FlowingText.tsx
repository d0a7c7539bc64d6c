import { Text, type TextProps } from 'react-native';
import { joinLastWords } from './joinLastWords';

/** Breaks as late as it can, but leaves no short last word alone on its line. */
export const FlowingText = ({ children, ...props }: TextProps & { children?: string }) => (
  <Text {...props}>{children && joinLastWords(children)}</Text>
);
