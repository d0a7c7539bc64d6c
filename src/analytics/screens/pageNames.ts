const PAGE_NAMES = new Map([
  ['/shop', 'category'],
  ['/shop/men', 'category'],
  ['/shop/:categoryId', 'category'],
  ['/shop/pindex', 'plp'],
  ['/shop/pindex/:id', 'plp'],
  ['/shop/pindex/:categoryId', 'plp'],
]);

/** The analytics page name of a route pattern. */
export const getAnalyticsExternalComponentName = (componentName: string): string =>
  PAGE_NAMES.get(componentName) ?? 'not-found';

/** The shop's pages are each a section of their own. */
export const getAnalyticsPageType = getAnalyticsExternalComponentName;
