/*
 * Lays out one scrolling page: a heading with the keyword and perhaps a suggested phrase, a
 * carousel of recommendations, the root categories and a button for the chat. It keeps no state,
 * and each press goes to a callback of the parent. The category heading is handed to CategoryList
 * as its header, so it disappears with the list when the categories cannot be loaded.
 */
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { CategoryRecord } from '@/commerce/records/category';
import type { NormalizedProduct } from '@/commerce/records/product';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { YmalCarousel } from '@/features/tiles/Recommendations/YmalCarousel';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import { fontFamilyDisplay, fontText } from '@/foundation/theme/fonts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { capitalizeWords } from '@/foundation/utils/capitalizeWords';
import { CategoryList } from './CategoryList';

/**
 * SearchComponent spreads the carousel, category and chat handlers in from useSearchChoices, so
 * their names must stay the same in both places.
 */
interface Props {
  /**
   * Shown as given, between curly quotes. SearchComponent passes the query of the answer it holds,
   * not the text in the field, so the heading names the search that really found nothing.
   */
  keyword: string;
  /** The did-you-mean phrase; empty for none. */
  matchWord: string;
  /**
   * Called during rendering with the phrase; the function it returns is the press handler. The
   * capitals and the question mark are for display only: for “polo shirt” the search still gets
   * “polo shirt”.
   */
  handleSearchSelection: (term: string) => () => void;
  /**
   * Gets the whole record and not just an id, because a product made to order leads to its
   * designer.
   */
  onPressRecommendedProductCarouselItem: (product: NormalizedProduct) => void;
  navigateToCategory: (category: CategoryRecord) => void;
  handleChatPress: () => void;
}

/** Other ways on from a search that found nothing. */
export function QMNoResults({ keyword, matchWord, ...props }: Props) {
  // The keyboard may still be up when this view appears. With taps set to persist, the first tap
  // already presses its button instead of only lowering the keyboard, while a drag lowers it.
  return (
    <ScrollView keyboardShouldPersistTaps="always" keyboardDismissMode="on-drag">
      <View style={styles.summary}>
        <BrandText role="heading" style={styles.title}>
          {`${string(keys.search.noResultFor)}“${keyword}”`}
        </BrandText>
        {matchWord ? (
          <View style={styles.didYouMean}>
            <Text style={styles.text}>{string(keys.search.didMean)}</Text>
            <Pressable role="button" hitSlop={HIT_SLOP} onPress={props.handleSearchSelection(matchWord)}>
              <Text style={[styles.text, styles.link]}>{`${capitalizeWords(matchWord)}?`}</Text>
            </Pressable>
          </View>
        ) : null}
      </View>
      <YmalCarousel
        recommenderKey="SEARCH_NULL"
        onPressCarouselItem={props.onPressRecommendedProductCarouselItem}
      />
      <CategoryList
        onNavigate={props.navigateToCategory}
        header={
          <View style={styles.categoryHeader}>
            <BrandText role="heading" style={styles.categoryTitle}>
              {string(keys.shop.header)}
            </BrandText>
          </View>
        }
      />
      <View style={styles.help}>
        <BrandText role="heading" style={styles.helpTitle}>
          {string(keys.account.accountOverview.needHelp)}
        </BrandText>
        <CTAButton
          type={CTAButtonTypes.secondary}
          icon={assetsImages.chat}
          text={string(keys.contactUsComponent.btnChat)}
          handleOnPress={props.handleChatPress}
        />
      </View>
    </ScrollView>
  );
}

/**
 * The category header has a margin of 20 where the other blocks have a padding of 20. Its bottom
 * line is thereby inset like the lines of the rows in CategoryList, which have the same margin,
 * vertical padding and colour; change them together.
 */
const styles = StyleSheet.create({
  summary: { paddingHorizontal: 20, paddingVertical: 32, gap: 12 },
  title: { fontFamily: fontFamilyDisplay, fontSize: textSize.heading, lineHeight: 28, textAlign: 'center' },
  didYouMean: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  text: { fontFamily: fontText, fontSize: textSize.lead, lineHeight: 22, color: palette.textPrimary },
  link: { textDecorationLine: 'underline' },
  categoryHeader: {
    marginHorizontal: 20,
    paddingVertical: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: palette.separatorPrimary,
  },
  categoryTitle: { fontFamily: fontFamilyDisplay, fontSize: textSize.sectionTitle, lineHeight: 30 },
  help: { paddingHorizontal: 20, paddingVertical: 40, gap: 20 },
  helpTitle: {
    fontFamily: fontFamilyDisplay,
    fontSize: textSize.pageTitle,
    lineHeight: 32,
    textAlign: 'center',
  },
});
