import type { DynatraceAction } from '@/platform/vendors/dynatrace/types';

/** Route data is untyped; the monitoring SDK's actions are known by their class. */
export function isDynatraceActionType(value: unknown): value is DynatraceAction {
  if (typeof value !== 'object' || value === null) return false;
  return Object.hasOwn(Object.getPrototypeOf(value) ?? {}, 'enterAction');
}
