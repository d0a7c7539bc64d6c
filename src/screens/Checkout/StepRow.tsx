import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BrandText } from '@/foundation/theme/BrandText';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

export const STEP_PADDING = 20;
/** The title's line with the gap under it. */
export const STEP_TITLE_HEIGHT = 40;

interface StepRowProps {
  title: string;
  /** Absent until the shopper has reached the step. */
  children?: ReactNode;
}

export function StepRow({ title, children }: StepRowProps) {
  return (
    <View style={styles.row}>
      <BrandText role="heading" style={[styles.title, children ? styles.aboveBody : styles.ahead]}>
        {title}
      </BrandText>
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
