import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useReveal } from '@/foundation/forms/reveal';
import { BrandText } from '@/foundation/theme/BrandText';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { maxGrowth } from '@/platform/text/maxGrowth';

export const STEP_PADDING = 20;
/** The title's line with the gap under it. */
export const STEP_TITLE_HEIGHT = 40;

interface StepRowProps {
  title: string;
  /** The shopper has come this far and no further, and what there is to do is on screen. */
  isReached: boolean;
  /** Absent until the shopper has reached the step. */
  children?: ReactNode;
}

export function StepRow({ title, isReached, children }: StepRowProps) {
  const [heading, reveal] = useReveal();
  const wasReached = useRef(isReached);
  // The step before may have been tall, and the button that ended it far below.
  useEffect(() => {
    if (isReached && !wasReached.current) reveal();
    wasReached.current = isReached;
  }, [isReached, reveal]);

  return (
    <View style={styles.row}>
      <View ref={heading} collapsable={false}>
        <BrandText
          role="heading"
          // "Edit" stands at its end.
          maxFontSizeMultiplier={maxGrowth.title}
          style={[styles.title, children ? styles.aboveBody : styles.ahead]}
        >
          {title}
        </BrandText>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    paddingHorizontal: STEP_PADDING,
    paddingVertical: 24,
    borderBottomWidth: 1,
    borderBottomColor: palette.borderTertiary,
  },
  title: { fontSize: textSize.base, lineHeight: 20, letterSpacing: 0.5, textTransform: 'uppercase' },
  aboveBody: { minHeight: STEP_TITLE_HEIGHT },
  ahead: { color: palette.textSecondary },
});
