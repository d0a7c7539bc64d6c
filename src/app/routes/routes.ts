import { getBrandObject } from '@/foundation/brand/getBrandObject';
import type { RouteCollection, RouteEntry } from '@/framework/router/types';
import { CommonRoutes } from './CommonRoutes';
import { developerRoutes } from './developerRoutes';
import { TamselRoutes } from './TamselRoutes';
import { VevozaDuroduRoutes } from './VevozaDuroduRoutes';

/** Functions, so that the other brand's tabs and their icons are not loaded. */
const getTabs = getBrandObject<() => RouteCollection[]>({
  vevozadurodu: () => VevozaDuroduRoutes,
  tamsel: () => TamselRoutes,
});

export const routes: RouteEntry[] = [...getTabs(), ...developerRoutes, ...CommonRoutes];
