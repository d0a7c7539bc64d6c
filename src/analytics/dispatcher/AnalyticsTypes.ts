import type { Decimal } from 'decimal.js';

/** The caller's details. Fields that no provider knows pass through untouched. */
export type AnalyticsData = Record<string, unknown>;

export type AnalyticsEventData = AnalyticsData & {
  /** Absent for screen views. */
  eventAction?: string;
  eventCategory: string;
};

export type ProductVariables = Record<string, string | number | undefined>;

export type AnalyticsProduct = {
  identifier?: string;
  name?: string;
  brand?: string;
  category?: string;
  variant?: string;
  coupons?: string[];
  price?: string | Decimal;
  quantity?: number | string;
  index?: number;
  events?: ProductVariables;
  eVars?: ProductVariables;
};
