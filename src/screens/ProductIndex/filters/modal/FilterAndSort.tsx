/*
 * Lays out the sort row, the personal style section and the refinement groups in one scroll view,
 * above a pair of footer buttons. The query and the details come from useListing, and each section
 * is told its selection from that query. A pick travels back through a callback into
 * listing.updateProductIndexDetails, and the sections show it once a new query comes down. While a
 * read is fetching, a veil with a spinner is laid over the whole body.
 */
import { useEffect } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import type { SelectedRefinements } from '@/commerce/records/listing';
import { getStyleQuizDivisionKeys } from '@/commerce/styleQuiz/divisions';
import { BRAND_ASSOCIATED_REFINEMENT_ID } from '@/foundation/constants/refinements';
import { reportFailure } from '@/foundation/errors/reportFailure';
import { palette } from '@/foundation/theme/palette';
import { isIos } from '@/foundation/utils/os';
import { ShopYourStyleFilterItem } from '@/screens/ProductIndex/filters/shopYourStyle/ShopYourStyleFilterItem';
import { useListing } from '@/screens/ProductIndex/provider/listing';
import { FooterButtons } from './FooterButtons';
import { RefinementsGroups } from './RefinementsGroups';
import { SortByGroup } from './SortByGroup';
import type { FilterAndSortProps } from './types';
import { useRevealScroll } from './useRevealScroll';

/** The footer floats over the content. */
const FOOTER_HEIGHT = isIos ? 87 : 97;

/** Every pick takes effect at once, so "Apply" only closes. */
export function FilterAndSort({ onClose, ...props }: FilterAndSortProps & { onClose: () => void }) {
  const { listing, productIndexDetails } = props;
  const { query, details, read } = useListing(listing, productIndexDetails);
  const { isFetching: loading, error } = read;
  // Keyed on the error, so further renders with the same error object do not report it again.
  useEffect(() => {
    if (error) reportFailure(error);
  }, [error]);

  // The footer's height counts as covered, so a group that ends behind the buttons is not yet in
  // view. In a view 600 high with a footer of 87, a group at y 500 and 200 high gives min(500, 500
  // + 200 + 87 - 600) = 187, and a list at the top scrolls to 187.
  const { reveal, scrollProps } = useRevealScroll(FOOTER_HEIGHT);
  const selectedRefinements = query.refinements ?? {};
  const offeredRefinements = details?.refinements ?? [];
  // Expects the whole next selection, not just the refinement that was pressed. The sections build
  // it from selectedRefinements.
  const updateRefinements = (refinements: SelectedRefinements) =>
    listing.updateProductIndexDetails({ refinements });
  // An undefined sortBy is also what SortByGroup sends for the default order, so clearing and
  // pressing the default pill ask for the same sort.
  const resetRefinementsAndSorting = () =>
    listing.updateProductIndexDetails({ refinements: undefined, sortBy: undefined });

  return (
    <View aria-busy={loading} style={styles.body}>
      <ScrollView {...scrollProps} contentContainerStyle={styles.content}>
        {details ? (
          <SortByGroup
            activatedRoutePath={props.activatedRoutePath}
            selectedSortingOptionId={query.sortBy}
            sortingOptions={details.sortingOptions}
            updateSortingOption={(sortBy) => listing.updateProductIndexDetails({ sortBy })}
          />
        ) : null}
        <ShopYourStyleFilterItem
          {...getStyleQuizDivisionKeys(props.selectedCategory?.parentCategoryTree, query.categoryId)}
          accordionOpened={props.expandShopYourStyle}
          categoryId={query.categoryId}
          productIndexKeyword={query.keyword}
          selectedCategory={props.selectedCategory}
          selectedFilters={selectedRefinements}
          refinements={offeredRefinements}
          productsTotalCount={details?.total}
          skipMyBrandsOption={Boolean(selectedRefinements[BRAND_ASSOCIATED_REFINEMENT_ID]?.length)}
          loadingFilterDetails={loading}
          applySelectedFilters={updateRefinements}
          openSignInModal={props.openSignInModal}
          openJoinNowModal={props.openJoinNowModal}
          showStyleQuizModal={props.showStyleQuizModal}
        />
        <RefinementsGroups
          activatedRoutePath={props.activatedRoutePath}
          refinements={offeredRefinements}
          selectedRefinements={selectedRefinements}
          updateRefinements={updateRefinements}
          onGroupUnfold={reveal}
        />
      </ScrollView>
      <FooterButtons query={query} onApply={onClose} onClear={resetRefinementsAndSorting} />
      {loading ? (
        <View testID="filters-veil" style={[StyleSheet.absoluteFill, styles.veil]}>
          <ActivityIndicator aria-hidden color={palette.textPrimary} />
        </View>
      ) : null}
    </View>
  );
}

/**
 * The bottom padding matches the footer, so the last group can be scrolled clear of the buttons.
 */
const styles = StyleSheet.create({
  body: { flex: 1 },
  content: { paddingBottom: FOOTER_HEIGHT },
  veil: { zIndex: 2, justifyContent: 'center', backgroundColor: palette.transparentWhite },
});
