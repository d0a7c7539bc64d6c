export type Breadcrumbs = readonly { id: string }[];

/** ":women:dresses" for a listing's path from the root; only its own id when the path is unknown. */
export function getCategoryTrail(breadcrumbs: Breadcrumbs | undefined, categoryId = ''): string {
  return breadcrumbs?.length ? breadcrumbs.map(({ id }) => `:${id}`).join('') : `:${categoryId}`;
}
