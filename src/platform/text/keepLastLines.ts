import { Platform, StyleSheet } from 'react-native';

/** What a line gives up, in points: nobody sees it, and thirty of them do not make a pixel. */
const HAIR = 0.01;

const lower = (height: unknown) => (typeof height === 'number' ? height - HAIR : height);

/**
 * iOS leaves out the last line of a text that is higher than its view, if only by what rounding makes of a whole number. So each
 * line is lower by a hair. It must be called before anything is drawn.
 */
export function keepLastLines(): void {
  if (Platform.OS === 'ios') StyleSheet.setStyleAttributePreprocessor('lineHeight', lower);
}
