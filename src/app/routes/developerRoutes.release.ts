/*
 * Exports both developer lists empty, so their paths have no records.
 */
import type { RouteRecord } from '@/framework/router/types';

export const foundationsRoutes: RouteRecord[] = [];
export const developerRoutes: RouteRecord[] = [];
