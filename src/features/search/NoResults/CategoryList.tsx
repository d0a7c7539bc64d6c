/*
 * Shows the root categories from the store, next to a read that fetches them with the store's
 * dispatch. Data and error together choose the view: rows when there are categories, ghost rows
 * while there is neither, and nothing when there is only an error. A pressed row hands its
 * category to onNavigate, and the parent decides what opens.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { CategoryRecord } from '@/commerce/records/category';
import { useFreshRead } from '@/components/ReadState/useFreshRead';
import { defaultRootCategory } from '@/foundation/navigation/shopPaths';
import { fontText } from '@/foundation/theme/fonts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { CategoryLine } from '@/qvcomponents/Category/CategoryLine';
import { fetchCategory } from '@/state/category/fetchCategory';
import { getRootCategories } from '@/state/category/getRootCategories';
import { useAppDispatch, useAppSelector } from '@/state/hooks';

/**
 * Bar widths by row index: rows 0, 2 and 4 get 207, rows 1, 3 and 5 get 142, so the ghost looks
 * like titles of different lengths.
 */
const GHOST_WIDTHS = { even: 207, odd: 142 };

/**
 * Used by the real rows and the ghost rows alike, so a change to the arrow shows in both.
 */
const renderArrow = () => (
  <Image source={assetsImages.arrowRightIcon} resizeMode="contain" style={styles.arrow} />
);

/**
 * A ghost row is 16 + 24 + 16 = 56 high plus its hairline: the padding of styles.row around a bar
 * as high as a title's line. Keep the bar's height equal to that lineHeight, or the list may jump
 * when the titles arrive.
 */
function CategoryListGhost({ count = 6 }: { count?: number }) {
  return Array.from({ length: count }, (_, row) => row).map((row) => (
    <View key={row} aria-hidden style={[styles.row, styles.ghostRow]}>
      <View style={[styles.ghostBar, { width: row % 2 === 0 ? GHOST_WIDTHS.even : GHOST_WIDTHS.odd }]} />
      {renderArrow()}
    </View>
  ));
}

interface Props {
  /**
   * Passed in rather than drawn beside the list, since only this component knows whether the
   * categories failed to load.
   */
  header?: ReactNode;
  onNavigate: (category: CategoryRecord) => void;
}

/** The root categories, as rows. When they cannot be loaded nothing shows, not even the header. */
export function CategoryList({ header, onNavigate }: Props) {
  const dispatch = useAppDispatch();
  const { data: categories, error } = useFreshRead('categoryList', useAppSelector(getRootCategories), () =>
    fetchCategory(dispatch, defaultRootCategory),
  );
  // An error alone does not hide the list: categories that are already there stay up when reading
  // them again fails.
  if (!categories && error) return null;

  return (
    <View>
      {header}
      {categories ? (
        categories.map((category) => (
          <CategoryLine
            key={category.id}
            title={category.title}
            accessibilityRole="button"
            renderAccessory={renderArrow}
            onPress={() => onNavigate(category)}
            style={styles.row}
            titleStyle={styles.title}
          />
        ))
      ) : (
        <CategoryListGhost />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    marginHorizontal: 20,
    paddingHorizontal: 0,
    paddingVertical: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: palette.separatorPrimary,
  },
  title: {
    marginLeft: 0,
    fontFamily: fontText,
    fontSize: textSize.entry,
    fontWeight: 'normal',
    lineHeight: 24,
    color: palette.textPrimary,
  },
  arrow: { width: 14, height: 14 },
  ghostRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  ghostBar: { height: 24, borderRadius: 4, backgroundColor: palette.systemBackgroundSecondary },
});
