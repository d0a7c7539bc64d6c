/*
 * Turns engagement pages into tabs that hold their categories. Each page carries its display
 * options as JSON text, which is parsed, read in place by `readMembers` and laid over the page's
 * own fields. The list of tabs depends on the brand: one list is fixed, the other is drawn from
 * the pages themselves. A category belongs to the tab whose id equals its `tab`, so one that
 * matches no listed tab appears nowhere.
 */
import { uniq } from 'es-toolkit/array/uniq';
import { number, readRecord, text } from '@/commerce/normalizers/edited';
import type { Category, Tab } from '@/commerce/records/engagement';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { isObject } from '@/foundation/utils/emptiness';
import { parseJson } from '@/foundation/utils/parseJson';
import { readMembers } from './readMembers';
import type { EngagementPage } from './wire';

const qmTabs: Tab[] = [
  { id: 'featured', title: 'Featured Stories' },
  { id: 'brands', title: 'Brands' },
  { id: 'home', title: 'QM Home' },
  { id: 'restaurants', title: 'Restaurants' },
  { id: 'foryou', title: 'For You' },
];

const tamselTabs: Tab[] = [
  { id: 'men', title: 'Men' },
  { id: 'women', title: 'Women' },
  { id: 'home', title: 'Home' },
];

export const fixedTabs = getBrandObject({ vevozadurodu: qmTabs, tamsel: tamselTabs });

/** The publishing tool's names for the two indicators are not the carousels'. */
interface PageOptions {
  progressIndicator?: boolean;
  trackType?: string;
}

/**
 * The options are spread after the page's own fields, so an option called `title` or `tab` wins.
 * `progressIndicator` and `trackType` are taken out first, because the tool's `progressIndicator`
 * becomes `pageIndicator` while its `trackType` takes over the name `progressIndicator`.
 */
function toCategory({ id, message, ...document }: EngagementPage): Category {
  const page = readRecord(document, `The engagement page ${id}`);
  const parsed = parseJson(message);
  // Text that holds an array, a number or nothing useful counts as no options, and the page's own
  // fields still make a category.
  const edited = isObject(parsed) ? parsed : {};
  readMembers(edited, `The engagement page ${id}`);
  const { progressIndicator, trackType, ...options }: PageOptions = edited;
  return {
    id,
    title: page.read('title', text),
    order: page.read('status', number),
    tab: page.read('slotId', text),
    carouselType: page.read('path', text),
    customType: page.read('templateId', number),
    showHeaderText: true,
    ...options,
    ...(progressIndicator !== undefined && { pageIndicator: progressIndicator }),
    ...(trackType !== undefined && { progressIndicator: trackType }),
  };
}

/**
 * Pages without a tab are dropped, and the ids keep the order in which they first appear: "men",
 * "women", "men" give the titles "MEN" and "WOMEN".
 */
const extractAvailableTabsFromMessages = (categories: Category[]): Tab[] =>
  uniq(categories.flatMap(({ tab }) => tab ?? [])).map((id) => ({ id, title: id.toUpperCase() }));

export function toTabs(pages: EngagementPage[]): Tab[] {
  const categories = pages.map(toCategory);
  const tabs = getBrandObject({ vevozadurodu: qmTabs, tamsel: extractAvailableTabsFromMessages(categories) });
  return tabs.map((tab) => ({ ...tab, categories: categories.filter((each) => each.tab === tab.id) }));
}
