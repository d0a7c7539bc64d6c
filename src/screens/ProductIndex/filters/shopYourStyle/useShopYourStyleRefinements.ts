import { useEffect, useEffectEvent, useState } from 'react';
import { commerceDataSource } from '@/commerce/dataSource';
import type { StyleQuizResults } from '@/commerce/records/customer';
import {
  getMyBrandsRefinementData,
  getMyStyleRefinementData,
} from '@/commerce/styleQuiz/personalRefinements';
import type { RefinementData } from '@/commerce/styleQuiz/types';
import { BRAND_ASSOCIATED_REFINEMENT_ID, MY_STYLE_REFINEMENT_ID } from '@/foundation/constants/refinements';
import { followRequest } from '@/foundation/utils/followRequest';
import { recordFailure } from '@/platform/failures/recordFailure';
import type { StyledListing } from './types';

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
async function getMyStyleRefinementCount(listing: StyledListing, myStyles: string[]) {
  const { selectedFilters, categoryId, productIndexKeyword: keyword, selectedCategory } = listing;
  const selected = selectedFilters[MY_STYLE_REFINEMENT_ID];
  const styles = selected?.length ? selected.filter((value) => myStyles.includes(value)) : myStyles;
  const query = {
    categoryId,
    keyword,
    refinements: { ...selectedFilters, [MY_STYLE_REFINEMENT_ID]: styles },
  };
  const details = await commerceDataSource
    .fetchProductIndexDetails(query, selectedCategory)
    .catch(recordFailure);
  return details?.total;
}

/** The filters that the shopper's quiz answers make of a listing's refinements. */
export function useShopYourStyleRefinements(listing: StyledListing, answers: StyleQuizResults | undefined) {
  const { refinements } = listing;
  const [shopYourStyleRefinements, setOffered] = useState<RefinementData[]>([]);
  const [myStyleCountValue, setCount] = useState<number>();
  const [myStyleCountLoading, setIsCounting] = useState(false);

  const offer = useEffectEvent((current: StyleQuizResults) => {
    const { myStyle, myBrands } = getOffers(listing, current);
    setOffered([myStyle, myBrands].filter((record) => record !== undefined));

    const isCounted =
      listing.selectedFilters[MY_STYLE_REFINEMENT_ID]?.length && listing.productsTotalCount !== undefined;
    setIsCounting(Boolean(myStyle) && !isCounted);
    if (!myStyle || isCounted) return undefined;
    return followRequest(getMyStyleRefinementCount(listing, myStyle.values), (total) => {
      setCount(total);
      setIsCounting(false);
    });
  });

  useEffect(() => (refinements.length > 0 && answers ? offer(answers) : undefined), [refinements, answers]);

  return { shopYourStyleRefinements, myStyleCountValue, myStyleCountLoading };
}
