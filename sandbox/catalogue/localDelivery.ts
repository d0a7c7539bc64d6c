import type { LocalDelivery } from './types';

/** By a zip code's first three digits: Manhattan, Brooklyn, Los Angeles and Chicago. */
const SAME_DAY_AREAS = ['100', '101', '112', '900', '902', '606'];
/** Boston, Greenwich, northern New Jersey and San Francisco. */
const NEXT_DAY_AREAS = ['021', '068', '070', '941'];

export const CUT_OFF_TEXT = '11:59 PM';

export function localDeliveryTo(zipCode: string): LocalDelivery {
  const area = zipCode.slice(0, 3);
  if (SAME_DAY_AREAS.includes(area)) return 'sameDay';
  return NEXT_DAY_AREAS.includes(area) ? 'nextDay' : 'none';
}

/** The couriers here work until midnight, so that same-day delivery can be tried at any hour. */
export function sameDayCutOff(now: Date): Date {
  const cutOff = new Date(now);
  cutOff.setHours(23, 59, 59, 999);
  return cutOff;
}
