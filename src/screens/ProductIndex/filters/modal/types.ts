import type { NormalizedCategory } from '@/commerce/records/category';
import type { CustomerAccount } from '@/commerce/records/customer';
import type { FiltersAvailability, ProductQuery } from '@/commerce/records/listing';
import type { DynatraceAction } from '@/platform/vendors/dynatrace/types';
import type { FilterPick, ListingChanges } from '@/screens/ProductIndex/provider/usePIPProvider';

/** The ways from the shop-your-style section to a shopper's style answers. Each opens over the filter modal. */
export interface StyleQuizOpeners {
  openSignInModal: (openModalDtAction?: DynatraceAction) => void;
  openJoinNowModal: (openModalDtAction?: DynatraceAction) => void;
  showStyleQuizModal: (handleCompleteStyleQuiz: (account: CustomerAccount) => void) => void;
}

export interface FilterAndSortProps extends StyleQuizOpeners {
  activatedRoutePath?: string;
  expandShopYourStyle?: boolean;
  productIndexQuery: ProductQuery;
  productIndexDetails?: FiltersAvailability;
  selectedCategory?: NormalizedCategory;
  /** One that was made before the modal opened. */
  pendingPick?: FilterPick;
  updateProductIndexDetails: ListingChanges['updateProductIndexDetails'];
}
