import type { RouteEntry } from '@/framework/router/types';

/** The paths that need no parameter. A tab's root has no path, so its children are left out. */
export function extractRoutes(entries: readonly RouteEntry[] = [], prefix = ''): string[] {
  return entries.flatMap((entry) => {
    if (!('path' in entry) || entry.path?.includes(':')) return [];
    if (!entry.component && !entry.loadComponent && !entry.children) return [];
    const path = `${prefix}/${entry.path ?? ''}`;
    return [path, ...extractRoutes(entry.children, path)];
  });
}
