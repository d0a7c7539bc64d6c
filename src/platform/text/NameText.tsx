import { Text, type TextProps } from 'react-native';
import { joinLastWords } from './joinLastWords';

/** The name of a thing in a list. It breaks as late as it can, but leaves no short last word alone on its line. */
export const NameText = ({ children, ...props }: TextProps & { children?: string }) => (
  <Text {...props}>{children && joinLastWords(children)}</Text>
);
