/*
 * Draws a previous arrow, the current page over the page count, and a next arrow. It keeps no page
 * of its own: a press asks the caller for the neighbouring page, and the numbers move only once
 * the caller passes a new one.
 */
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/IconButton/IconButton';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

interface Props {
  /**
   * Counted from zero and shown from one. Page 1 of 3 reads 2 and 3, and the next arrow asks for
   * page 2.
   */
  page: number;
  /**
   * Expected to be at least 1. With a single page, page 0 is both first and last, so both arrows
   * are disabled.
   */
  pageCount: number;
  onChange: (page: number) => void;
}

export function LookPager({ page, pageCount, onChange }: Props) {
  // The disabled arrows are the only guard at the ends, since page - 1 and page + 1 are passed on
  // without a range check.
  const isFirst = page === 0;
  const isLast = page === pageCount - 1;
  return (
    <View style={styles.pager}>
      <IconButton
        source={assetsImages.arrowLeftDark}
        label={string(keys.accessibilityLabels.carouselPrevArrow)}
        disabled={isFirst}
        hitSlop={HIT_SLOP}
        style={styles.arrow}
        iconStyle={[styles.arrowIcon, isFirst && styles.dimmed]}
        onPress={() => onChange(page - 1)}
      />
      <BrandText style={styles.number}>{page + 1}</BrandText>
      <View style={styles.divider} />
      <BrandText style={styles.number}>{pageCount}</BrandText>
      <IconButton
        source={assetsImages.arrowRightDark}
        label={string(keys.accessibilityLabels.carouselNextArrow)}
        disabled={isLast}
        hitSlop={HIT_SLOP}
        style={styles.arrow}
        iconStyle={[styles.arrowIcon, isLast && styles.dimmed]}
        onPress={() => onChange(page + 1)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  pager: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 18,
    borderColor: palette.borderTertiary,
  },
  arrow: { width: 36, height: 34 },
  arrowIcon: { width: 11, height: 11 },
  dimmed: { opacity: 0.3 },
  number: { fontSize: textSize.label },
  divider: { width: 1, height: 12, marginHorizontal: 8, backgroundColor: palette.separatorPrimary },
});
