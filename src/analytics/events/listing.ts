/*
 * Reports listing and search views and the swatch, filter, sort and paging taps made on them. The
 * two screen views flatten their input into comma-joined strings and await `sendScreenView`, with
 * `neverRejecting` around the whole. The taps pair a hit name with a builder; those made with
 * `commonActionEvent` wait for the common properties, and those made with `actionEvent` go out at
 * once.
 */
import { normalizeProductAnalyticsProperties } from '@/analytics/hits/analyticsProducts';
import { type Breadcrumbs, getCategoryTrail } from '@/analytics/hits/getCategoryTrail';
import { customAdobeSerializeProduct, serializeProductId } from '@/analytics/hits/productsString';
import { neverRejecting } from '@/analytics/neverFailing';
import type { ProductIndex, ProductQuery } from '@/commerce/records/listing';
import type { NormalizedProduct } from '@/commerce/records/product';
import { actionEvent, commonActionEvent } from './defineEvent';
import { sendScreenView } from './screenViews';

/** What the screen view reads of a row of the listing. */
interface ListingRow {
  type: string;
  /**
   * A row without a query adds neither filters nor a sort.
   */
  query?: Pick<ProductQuery, 'refinements' | 'sortBy'>;
}

/**
 * The keys must match the division values exactly, including case; a value that is not listed is
 * left out of the hit.
 */
const PAGE_GENDERS = new Map([
  ['Men', 'men'],
  ['Women', 'women'],
  ['Kids & Baby', 'kids'],
  ['Home', 'home'],
]);

/**
 * The first breadcrumb's id is used as it is, so men > shirts gives 'men'. A missing or empty
 * trail gives ''.
 */
const pageGender = (breadcrumbs: Breadcrumbs | undefined) => breadcrumbs?.[0]?.id ?? '';

/**
 * Filters from several grid rows are joined per attribute, in the order in which the attributes
 * first appear. Repeated values are kept: 'red' in two rows is listed twice.
 */
function mergeGridQueries(rows: readonly ListingRow[]) {
  const refinements = new Map<string, string[]>();
  let sortBy = '';
  for (const { type, query } of rows) {
    // Other rows, such as banners, may carry a query too, but it must not count as a filter of the
    // listing.
    if (type !== 'grid' && type !== 'grid-break') continue;
    for (const [attribute, values] of Object.entries(query?.refinements ?? {})) {
      // `concat` builds a new array, so the lists inside the caller's queries are not changed.
      refinements.set(attribute, (refinements.get(attribute) ?? []).concat(values));
    }
    // The last grid row with a non-empty sort wins, and a row without one keeps the earlier value.
    sortBy = query?.sortBy || sortBy;
  }
  return { refinements, sortBy };
}

export const plpScreenViewEvent = neverRejecting(
  async (
    rows: readonly ListingRow[],
    categoryId?: string,
    breadcrumbs?: Breadcrumbs,
    pageHierarchy: string = '',
    previousPageName?: string,
    userId?: string,
  ) => {
    const { refinements, sortBy } = mergeGridQueries(rows);
    // The trail is appended without a separator because it brings its own colons, as in
    // 'plp:men:shirts'.
    const screenName = `plp${getCategoryTrail(breadcrumbs, categoryId)}`;
    // The two filter strings need not have the same number of entries: colour red and blue with
    // size m gives 'colour,size' and 'red,blue,m'.
    await sendScreenView(
      { screenName, pageType: 'plp', pageHierarchy, previousPageName, userId },
      {
        pagegender: pageGender(breadcrumbs),
        sortvalue: sortBy,
        filtername: [...refinements.keys()].join(','),
        filtervalue: [...refinements.values()].flat().join(','),
      },
    );
  },
);

export const searchResultsScreenViewEvent = neverRejecting(
  async (
    result: Pick<ProductIndex, 'refinements'>,
    pageHierarchy: string = '',
    previousPageName?: string,
    userId?: string,
  ) => {
    // When the division refinement is absent, the list is empty and `pagegender` becomes ''.
    const divisions = result.refinements?.find(({ id }) => id === 'c_TamselDivision')?.values ?? [];
    await sendScreenView(
      { screenName: 'Search Results', pageType: 'search-success', pageHierarchy, previousPageName, userId },
      { pagegender: divisions.flatMap(({ value }) => PAGE_GENDERS.get(value) ?? []).join(',') },
    );
  },
);

export const plpColorSwatchClickAnalyticsEvent = actionEvent(
  'PLP swatch click',
  (product: NormalizedProduct, color: string) => {
    // The fields are used twice, spread into the hit and serialized as a product. For the products
    // string `eVars` is replaced as a whole, so it carries the tapped colour in `eVar71` and no
    // other eVar.
    const fields = normalizeProductAnalyticsProperties(product);
    return {
      ...fields,
      actionName: 'plpSwatchClick',
      '&&products': customAdobeSerializeProduct({ ...fields, eVars: { eVar71: color } }),
      '&&events': 'event399',
    };
  },
);

export const plpImageSwipeAnalyticsEvent = actionEvent('PLP image swipe', (productId: string) => ({
  '&&products': serializeProductId(productId),
  '&&events': 'event400',
}));

/**
 * An omitted `pageHierarchy` stays undefined here, while the screen views above default it to ''.
 */
export const plpFilterEngagementAnalyticsEvent = commonActionEvent(
  'Apply Filter',
  (title: string, value: string, pageHierarchy?: string) => ({
    actionName: 'applyFilter',
    filtername: title,
    filtervalue: value,
    pagetype: 'plp',
    pagehierarchy: pageHierarchy,
    '&&events': 'event2',
  }),
);

export const plpQuickFilterEngagementAnalyticsEvent = commonActionEvent(
  'Apply Quick Filter',
  (title: string, value: string, pageHierarchy?: string) => ({
    actionName: 'applyQuickFilter',
    filtername: title,
    filtervalue: value,
    pagetype: 'plp',
    pagehierarchy: pageHierarchy,
    '&&events': 'event97',
  }),
);

export const plpSortEngagementAnalyticsEvent = commonActionEvent(
  'Apply Sort',
  (sortOptionId: string, pageHierarchy?: string) => ({
    actionName: 'applySort',
    pagetype: 'plp',
    pagehierarchy: pageHierarchy,
    sortvalue: sortOptionId,
    '&&events': 'event1',
  }),
);

/**
 * 'View more' below sends the same fields, so the hit name, `actionName` and event number set the
 * two apart.
 */
export const plpViewAllClickAnalyticsEvent = actionEvent(
  'PLP View All',
  (pageHierarchy?: string, breadcrumbs?: Breadcrumbs) => ({
    actionName: 'PLPViewAll',
    pagegender: pageGender(breadcrumbs),
    pagehierarchy: pageHierarchy,
    pagetype: 'plp',
    '&&events': 'event117',
  }),
);

export const plpViewMoreClickAnalyticsEvent = actionEvent(
  'PLP View More',
  (pageHierarchy?: string, breadcrumbs?: Breadcrumbs) => ({
    actionName: 'PLPViewMore',
    pagegender: pageGender(breadcrumbs),
    pagehierarchy: pageHierarchy,
    pagetype: 'plp',
    '&&events': 'event99',
  }),
);

/**
 * Three events share this hit name and differ in `actionName`, `eventName` and event number, so
 * the name alone does not identify one.
 */
export const filterByStyleQuizRefinementAnalyticsEvent = commonActionEvent('Filters-Shop My Style', () => ({
  actionName: 'SelectFilterByStyleQuizRefinement',
  eventName: 'Select Filter by Style Quiz Refinement',
  '&&events': 'event240',
}));

export const shopMyStyleFilterEditStyleQuizAnalyticsEvent = commonActionEvent(
  'Filters-Shop My Style',
  () => ({
    actionName: 'EditYourStyleQuiz',
    eventName: 'Edit Your Style Quiz',
    '&&events': 'event241',
  }),
);

export const shopMyStyleFilterTakeStyleQuizAnalyticsEvent = commonActionEvent(
  'Filters-Shop My Style',
  () => ({
    actionName: 'TakeStyleQuiz',
    eventName: 'Take Style Quiz',
    '&&events': 'event242',
  }),
);

/**
 * The caller chooses between this and the null search event; no result count is checked here.
 */
export const searchSuccessAnalyticsEvent = actionEvent('Search Success', (searchTerm: string) => ({
  searchTerm,
  '&&events': 'event76',
}));

export const nullSearchesAnalyticsEvent = actionEvent('Null Searches', (searchTerm: string) => ({
  searchTerm,
  '&&events': 'event75',
}));
