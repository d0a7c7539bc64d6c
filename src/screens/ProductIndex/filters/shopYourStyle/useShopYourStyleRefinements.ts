/*
 * Turns the quiz answers into a "my style" and a "my brands" filter and finds out how many
 * products the first would show. The listing's refinements are matched with the answers first; the
 * values of the resulting style filter then shape the count query. That query shares its form with
 * the listing's details query, so it runs through the same client.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query';
import type { StyleQuizResults } from '@/commerce/records/customer';
import type { ProductQuery } from '@/commerce/records/listing';
import {
  getMyBrandsRefinementData,
  getMyStyleRefinementData,
} from '@/commerce/styleQuiz/personalRefinements';
import { BRAND_ASSOCIATED_REFINEMENT_ID, MY_STYLE_REFINEMENT_ID } from '@/foundation/constants/refinements';
import { detailsQuery } from '@/screens/ProductIndex/provider/listingQueries';
import type { StyledListing } from './types';

/**
 * Either offer is undefined when the listing lacks the refinement it is built from.
 */
function getOffers(listing: StyledListing, answers: StyleQuizResults) {
  const division = [listing.rootCategoryDivision, listing.kidsCategorySubdivision] as const;
  const style = listing.refinements.find(({ id }) => id === MY_STYLE_REFINEMENT_ID);
  const brand = listing.refinements.find(({ id }) => id === BRAND_ASSOCIATED_REFINEMENT_ID);
  return {
    myStyle: style && getMyStyleRefinementData(style, answers.style, ...division),
    myBrands:
      brand && !listing.skipMyBrandsOption
        ? getMyBrandsRefinementData(brand, answers.brand, ...division)
        : undefined,
  };
}

/** A product can have several styles, so the sum of their counts is too high: the shop is asked. */
function getCountedQuery(listing: StyledListing, myStyles: string[]): ProductQuery {
  const { selectedFilters, categoryId, productIndexKeyword: keyword } = listing;
  const selected = selectedFilters[MY_STYLE_REFINEMENT_ID];
  // A selection narrows the count to the shopper's own styles: with own styles A and B and a
  // selection of B and C, B is counted. With nothing selected, A and B both are.
  const styles = selected?.length ? selected.filter((value) => myStyles.includes(value)) : myStyles;
  return { categoryId, keyword, refinements: { ...selectedFilters, [MY_STYLE_REFINEMENT_ID]: styles } };
}

/** The filters that the shopper's quiz answers make of a listing's refinements. */
export function useShopYourStyleRefinements(listing: StyledListing, answers: StyleQuizResults | undefined) {
  const client = useQueryClient();
  const { myStyle, myBrands }: Partial<ReturnType<typeof getOffers>> =
    answers && listing.refinements.length > 0 ? getOffers(listing, answers) : {};
  // With a style selected and the total known, no request is needed. A total of 0 is known too,
  // hence the comparison with undefined.
  const isCounted =
    listing.selectedFilters[MY_STYLE_REFINEMENT_ID]?.length && listing.productsTotalCount !== undefined;
  // Hooks can't be called conditionally, so the query is built even without a style offer, with an
  // empty list of styles, and held back by the enabled flag.
  const count = useQuery({
    ...detailsQuery(client, getCountedQuery(listing, myStyle?.values ?? [])),
    enabled: Boolean(myStyle) && !isCounted,
  });

  return {
    shopYourStyleRefinements: [myStyle, myBrands].filter((record) => record !== undefined),
    myStyleCountValue: count.data?.total,
    myStyleCountLoading: count.isLoading,
  };
}
