import { defaultTopBar, headerNoDivider, topBarHidden } from '@/foundation/navigation/topBarPresets';
import type { RouteRecord } from '@/framework/router/types';

export const plainTopBar = { ...defaultTopBar, ...headerNoDivider };

/** A screen route. Unless it names a top bar, its screen draws its own. */
export const screen = (route: RouteRecord): RouteRecord => ({ topBarStyle: topBarHidden, ...route });
