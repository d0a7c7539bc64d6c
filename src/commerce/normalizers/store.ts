/*
 * Turns store documents into the records that the app shows. The opening hours arrive as HTML and
 * are used three ways: split into plain lines, searched for today's closing time, and passed on
 * untouched. Events are gathered first, so that the record has a storeEvent member only if there
 * is something to list.
 */
import { round } from 'es-toolkit/math/round';
import type { NormalizedStore, StoreEventItem } from '@/commerce/records/store';
import type { StoreDocument } from '@/commerce/wire/store';
import { plainTextOf } from '@/foundation/utils/html';

const WEEKDAYS = ['SUN', 'MON', 'TUE', 'WED', 'THU', 'FRI', 'SAT'];

/**
 * The weekday is that of the device's own time zone, not the store's.
 */
const getToday = () => WEEKDAYS[new Date().getDay()];

/** The hours come as HTML, a line for each day. */
const dayLines = (hours: string) =>
  hours
    .replace(/[\r\n]/g, '')
    .split(/<br\s*\/?>|<\/(?:p|div|li)>/i)
    .map(plainTextOf);

/** "7.00 PM" from today's line "MON: 10:00 AM - 7:00 PM". Empty when the hours name no time for today. */
function getCloseTime(hours?: string): string | undefined {
  // No hours at all give undefined, which differs from the empty text for hours that say nothing
  // usable about today.
  if (!hours) return undefined;
  const today = `${getToday()}:`;
  // A line counts only if one of its words is exactly today's label, such as "MON:". If several
  // lines match, the last one wins.
  const words = dayLines(hours)
    .map((line) => line.split(' '))
    .findLast((line) => line.includes(today));
  if (!words) return '';
  if (words.some((word) => word.toLowerCase() === 'closed')) return 'CLOSED';
  // The line must have the form day, time, period, dash, time, period. In "MON: 10:00 AM - 7:00
  // PM" words 4 and 5, counted from 0, are "7:00" and "PM", which gives "7.00 PM".
  const [time, period] = words.slice(4);
  return time && period ? `${time.replace(':', '.')} ${period}` : '';
}

function storeEvents(document: StoreDocument): StoreEventItem[] {
  if (!document.c_storeEventsEnabled) return [];
  return ([1, 2, 3] as const).flatMap((position) => {
    const imageUrl = document[`c_storeEvent${position}Image`];
    // The picture decides whether an event is listed; its title may be missing.
    return imageUrl ? [{ title: document[`c_storeEvent${position}`], imageUrl }] : [];
  });
}

export function normalizeStore(document: StoreDocument): NormalizedStore {
  const { store_hours: hours } = document;
  const events = storeEvents(document);
  return {
    id: document.id,
    name: document.name,
    image: document.image,
    phone: document.phone,
    radius: document.distance && round(document.distance, 2),
    storetype: document.c_storetype,
    address: {
      address1: document.address1,
      city: document.city,
      stateCode: document.state_code,
      postalCode: document.postal_code,
    },
    latitude: document.latitude,
    longitude: document.longitude,
    openTime: getCloseTime(hours),
    openHours: hours && dayLines(hours).join('\n'),
    openHoursHtml: hours,
    appointmentTitle: document.c_appointmentCTA,
    appointmentEnabled: document.c_appointmentRequestEnabled,
    pdpAppointmentEnabled: document.c_pdpAppointmentRequestEnabled,
    disableFindIn: document.c_disableFindInStore,
    disablePickupIn: document.c_disablePickupInStore,
    locationHeader: document.c_locationNotesHeader,
    locationDescription: document.c_locationNotes,
    locationDescriptionEnabled: document.c_locationNotesEnabled,
    storeEventsEnabled: document.c_storeEventsEnabled,
    ...(events.length > 0 && { storeEvent: { header: document.c_storeEventsHeader || '', items: events } }),
  };
}

export function normalizeNearbyStores(documents: StoreDocument[]): NormalizedStore[] {
  return documents.map(normalizeStore);
}
