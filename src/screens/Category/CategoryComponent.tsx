/*
 * Lays out a category page from top to bottom: the upper pictures, the title with a link for each
 * child category, and the lower banner. It keeps no state of its own, as Category supplies the
 * data, animations and scroll value and receives the presses through callbacks. The editorial
 * blocks depend only on their content, so they can stand around the spinner while the category is
 * still being read.
 */
import { Animated, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { ShopContentInstance } from '@/commerce/cms/types';
import type { CategoryRecord, NormalizedCategory } from '@/commerce/records/category';
import { Spinner } from '@/components/Loading/Spinner';
import { type Read, ReadState } from '@/components/ReadState/ReadState';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { fontFamilyDisplay, fontText } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { isIos } from '@/foundation/utils/os';
import { BottomBanner } from './BottomBanner';
import { TopBanners } from './TopBanners';
import type { CategoryAnimations } from './useCategoryAnimate';

interface Props {
  categoryTitle: string;
  read: Read<NormalizedCategory>;
  /** A page of the third level is set smaller and plainer. */
  categoryLevels?: 2 | 3;
  /**
   * Holds back the title and the links only. Once it is false, ReadState deals with a read that
   * failed.
   */
  loadingData: boolean;
  /**
   * Undefined when no content has arrived or none is meant for this place, and the block is then
   * left out.
   */
  topImagesData?: ShopContentInstance;
  bottomImagesData?: ShopContentInstance;
  animations: CategoryAnimations;
  scrollOffset: Animated.Value;
  onNavigateCategory: (category: CategoryRecord) => void;
  onPressImage: (link?: string) => void;
}

export function CategoryComponent({ topImagesData, bottomImagesData, animations, ...props }: Props) {
  // A page opened by a bare link has no level and gets the larger style.
  const isDeep = props.categoryLevels === 3;

  // The title stands outside ReadState, so it stays when the read fails. The links and the lower
  // banner have separate animated styles because the banner enters with the page and the links
  // only after the read.
  return (
    <View style={styles.page}>
      {topImagesData && (
        <TopBanners
          content={topImagesData}
          animations={animations}
          scrollOffset={props.scrollOffset}
          onPressImage={props.onPressImage}
        />
      )}
      {props.loadingData ? (
        <Spinner style={styles.indicator} />
      ) : (
        <Animated.View
          style={[styles.list, !bottomImagesData && styles.lastBlock, animations.listContainerAnimatedStyles]}
        >
          {props.categoryTitle ? (
            <Text role="heading" style={[styles.title, isDeep && styles.deepTitle]}>
              {props.categoryTitle}
            </Text>
          ) : null}
          <ReadState read={props.read}>
            {({ categories }) =>
              categories.map((category) => (
                <TouchableOpacity
                  key={category.id}
                  accessibilityRole="button"
                  activeOpacity={0.7}
                  hitSlop={HIT_SLOP}
                  onPress={() => props.onNavigateCategory(category)}
                  style={styles.link}
                >
                  <Text style={[styles.linkTitle, isDeep && styles.deepLinkTitle]}>{category.title}</Text>
                </TouchableOpacity>
              ))
            }
          </ReadState>
        </Animated.View>
      )}
      {bottomImagesData && (
        <Animated.View style={animations.contentAnimatedStyles}>
          <BottomBanner content={bottomImagesData} onPressImage={props.onPressImage} />
        </Animated.View>
      )}
    </View>
  );
}

/**
 * The const assertion keeps 'center' a literal; widened to string, it would not fit the style type
 * where it is spread.
 */
const centred = { color: palette.textPrimary, textAlign: 'center' } as const;

/**
 * Later entries in a style array win: lastBlock raises the list's bottom margin from 25 to 50 when
 * no banner follows, and deepTitle changes the size but keeps the line height of 64.
 */
const styles = StyleSheet.create({
  page: { paddingTop: isIos ? 20 : 5, overflow: 'hidden' },
  indicator: { marginVertical: 50 },
  list: { paddingHorizontal: 20, marginBottom: 25 },
  lastBlock: { marginBottom: 50 },
  title: { ...centred, marginBottom: 20, fontFamily: fontFamilyDisplay, fontSize: 50, lineHeight: 64 },
  deepTitle: { fontSize: textSize.hero },
  link: { marginBottom: 25 },
  linkTitle: {
    ...centred,
    fontFamily: fontFamilyDisplay,
    fontSize: textSize.heading,
    lineHeight: 26,
    letterSpacing: 0.56,
  },
  deepLinkTitle: { fontFamily: fontText, fontSize: textSize.sheetTitle, letterSpacing: 0.5 },
});
