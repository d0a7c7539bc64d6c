import type { ScrollViewProps } from 'react-native';
import { isIos } from '@/foundation/utils/os';

/** A drag of the page puts the keyboard away. Android takes no notice of "interactive". */
export const finderScrollProps: ScrollViewProps = {
  keyboardDismissMode: isIos ? 'interactive' : 'on-drag',
};
