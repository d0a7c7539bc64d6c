import type { NormalizedCategory } from '@/commerce/records/category';
import type { CustomerAccount } from '@/commerce/records/customer';
import type { FiltersAvailability } from '@/commerce/records/listing';
import type { DynatraceAction } from '@/platform/vendors/dynatrace/types';
import type { Listing } from '@/screens/ProductIndex/provider/listing';

/** The ways from the shop-your-style section to a shopper's style answers. Each opens over the filter modal. */
export interface StyleQuizOpeners {
  openSignInModal: (openModalDtAction?: DynatraceAction) => void;
  openJoinNowModal: (openModalDtAction?: DynatraceAction) => void;
  /** Missing in a build without the quiz. */
  showStyleQuizModal?: (handleCompleteStyleQuiz: (account: CustomerAccount) => void) => void;
}

export interface FilterAndSortProps extends StyleQuizOpeners {
  activatedRoutePath?: string;
  expandShopYourStyle?: boolean;
  listing: Listing;
  /** What the listing offers as the modal opens. */
  productIndexDetails: FiltersAvailability;
  selectedCategory?: NormalizedCategory;
}
