/*
 * Decides which content instances fit a moment and a place. The date function filters a whole
 * list, while the others judge one instance against the document's targets and share the rule in
 * passes. Time of day and time zone come from the device's clock and settings, not from the
 * location.
 */
import type { CmsInstance } from '@/commerce/cms/types';
import type { CmsLocation, CmsTarget, CmsTargetType } from './types';

export function targetInstancesByDate(instances: CmsInstance[]): CmsInstance[] {
  const now = Date.now();
  // The start belongs to the window and the end does not, so where two windows meet only the later
  // one holds. A missing date leaves its side open.
  return instances.filter(
    ({ startDate, endDate }) =>
      (!startDate || Date.parse(startDate) <= now) && (!endDate || now < Date.parse(endDate)),
  );
}

/** An instance passes when none of its targets is of this type, or when one of their values matches. */
function passes(
  instance: CmsInstance,
  targets: CmsTarget[],
  type: CmsTargetType,
  matches: (value: string) => boolean,
) {
  const limits = targets.filter((target) => target.type === type && instance.targets?.includes(target.id));
  return limits.length === 0 || limits.some(({ values }) => values.some(matches));
}

/**
 * Case does not count, so "ny" matches "NY". An unknown actual value is undefined and equals no
 * value, so an instance limited by it does not pass.
 */
const sameAs = (actual: string | undefined) => (value: string) =>
  value.toLowerCase() === actual?.toLowerCase();

const byPlace =
  (type: CmsTargetType, field: Exclude<keyof CmsLocation, 'latitude' | 'longitude'>) =>
  (instance: CmsInstance, targets: CmsTarget[], location?: CmsLocation) =>
    passes(instance, targets, type, sameAs(location?.[field]));

export const targetInstancesByCity = byPlace('city', 'city');
export const targetInstancesByCountry = byPlace('country', 'countryCode');
export const targetInstancesByPostalCode = byPlace('postalCode', 'postalCode');
export const targetInstancesByRegion = byPlace('region', 'continent');
export const targetInstancesByState = byPlace('state', 'stateCode');

export function targetInstancesByTimeOfDay(instance: CmsInstance, targets: CmsTarget[]): boolean {
  // The local time as HH:MM on a 24-hour clock, whose fixed width lets plain string comparison
  // follow the time.
  const now = new Date().toTimeString().slice(0, 5);
  return passes(instance, targets, 'timeOfDay', (range) => {
    // For "22:00-06:00", 23:30 passes by the start, 05:00 by the end, and 12:00 by neither.
    const [from = '', until = ''] = range.split('-');
    // A range that ends before it starts runs through midnight.
    return from <= until ? from <= now && now < until : from <= now || now < until;
  });
}

export function targetInstancesByTimeZone(instance: CmsInstance, targets: CmsTarget[]): boolean {
  return passes(instance, targets, 'timeZone', sameAs(Intl.DateTimeFormat().resolvedOptions().timeZone));
}
