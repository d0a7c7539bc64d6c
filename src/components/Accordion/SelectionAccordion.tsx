/*
 * Puts the caller's options into the app's accordion, under a title that can carry a count. The
 * caller gives only a starting state and hears of later toggles through `onToggle`. Because the
 * title is built from elements, its plain text is also passed as the accessibility label, and that
 * label leaves the count out. The borders, arrows and spacing are fixed here and cannot be set by
 * the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { fontTextMedium } from '@/foundation/theme/fonts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { isIos } from '@/foundation/utils/os';
import { LimitedText } from '@/platform/text/LimitedText';
import { maxGrowth } from '@/platform/text/maxGrowth';
import { Accordion } from './Accordion';

interface SelectionAccordionProps {
  title: string;
  /** Shown in a badge after the title, unless it is 0. */
  titleCount?: number;
  /** Read once, when the section is made. */
  initialState?: 'open' | 'closed';
  onToggle?: (isOpen: boolean) => void;
  children?: ReactNode;
}

/** A collapsible group of options, which counts the selected ones. */
export function SelectionAccordion({
  title,
  titleCount,
  initialState,
  onToggle,
  children,
}: SelectionAccordionProps) {
  // The ternary turns a count of 0 into null. With `&&` the 0 itself would stay among the
  // children, and React Native does not accept bare text outside a `Text`. A count of 3 gives a
  // badge reading "3".
  return (
    <Accordion
      state={initialState}
      accessibilityLabel={title}
      onChangeAccordionState={onToggle}
      title={
        <>
          <Text style={styles.title}>{title}</Text>
          {titleCount ? (
            <View style={styles.badge}>
              <LimitedText maxFontSizeMultiplier={maxGrowth.badge} style={styles.count}>
                {titleCount}
              </LimitedText>
            </View>
          ) : null}
        </>
      }
      iconFormat="image"
      openIconImage={assetsImages.accordionArrowUp}
      closedIconImage={assetsImages.accordionArrow}
      openIconStyle={styles.arrow}
      closedIconStyle={styles.arrow}
      paddingHorizontal={20}
      style={styles.section}
      titleTouchStyle={styles.titleRow}
      titleStyle={styles.titleCell}
    >
      {children}
    </Accordion>
  );
}

/**
 * The badge is 18 by 18 with a radius of 9, which makes it a circle. Its size is fixed, so the
 * number inside has a limit on how far it grows with the user's text size; change the two
 * together. `flexShrink` lets a long title wrap instead of pushing the badge out of the row.
 */
const styles = StyleSheet.create({
  section: {
    borderBottomWidth: 1,
    borderBottomColor: palette.separatorPrimary,
    backgroundColor: palette.systemBackgroundPrimary,
  },
  titleRow: { minHeight: 80 },
  titleCell: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: {
    flexShrink: 1,
    fontFamily: fontTextMedium,
    fontSize: textSize.base,
    lineHeight: 18,
    letterSpacing: 0.1,
    textTransform: 'uppercase',
    color: palette.textPrimary,
  },
  badge: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    // Lifts the number to where it looks centred.
    paddingBottom: isIos ? 1 : 2,
    borderRadius: 9,
    backgroundColor: palette.systemBackgroundSecondary,
  },
  count: { fontFamily: fontTextMedium, fontSize: textSize.tiny, lineHeight: 12, color: palette.textPrimary },
  arrow: { width: 16, height: 16, marginRight: -2 },
});
