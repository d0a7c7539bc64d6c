interface Layout {
  /** Where the distance shows: in the details, under the navigation icon, or both. */
  distanceIn: readonly ('details' | 'icon')[];
  /** The style of the area at the right, and what stands in it. */
  area: 'single' | 'sideBySide' | 'stacked' | 'tallStacked';
  icons: readonly ('nav' | 'phone')[];
  /** Under the details. A layout with a link is drawn only when that link has something to do. */
  link?: 'phone' | 'action';
  hasImage?: boolean;
  hasButton?: boolean;
}

const navigation: Layout = { distanceIn: ['icon'], area: 'single', icons: ['nav'] };
const phoneLink: Layout = { ...navigation, link: 'phone' };
const bothIcons: Layout = { distanceIn: ['details'], area: 'sideBySide', icons: ['phone', 'nav'] };
const picture: Layout = { distanceIn: ['details'], area: 'stacked', icons: ['nav', 'phone'], hasImage: true };

const LAYOUTS = new Map<string | undefined, Layout>([
  ['1', phoneLink],
  ['2', { ...phoneLink, hasButton: true }],
  ['3', { ...navigation, hasButton: true }],
  ['4', { distanceIn: [], area: 'single', icons: ['phone'], hasButton: true }],
  ['5', bothIcons],
  ['6', { ...bothIcons, hasButton: true }],
  ['7', picture],
  ['8', { ...picture, hasButton: true }],
  ['9', { ...picture, area: 'single', icons: ['nav'], hasButton: true }],
  ['10', { ...picture, area: 'single', icons: ['phone'], hasButton: true }],
  ['11', { distanceIn: ['details', 'icon'], area: 'tallStacked', icons: ['nav', 'phone'], link: 'action' }],
]);

export const layoutOf = (format: string | undefined) => LAYOUTS.get(format) ?? phoneLink;
