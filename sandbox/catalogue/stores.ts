/*
 * Builds the list of sample stores once, when the module loads, from short rows of name, type,
 * address and position. A row's place sets its id and phone number, and its type decides the
 * notes, picture, pick-up and appointments. Opening hours are not kept with the store: they are
 * worked out at each call, because one of them depends on the current day.
 */
import type { Store } from './types';

const RETAIL = '1';
/** The backend knows these, and the app does not list them. */
const OUTLET = '2';
const LANDMARK = '4';
const CONCESSION = '5';
const HOSPITALITY = '6';

/**
 * These ids follow from the order of ROWS: 1001 is the first row, Madison Avenue, and 1002 the
 * second, SoHo.
 */
export const FULLY_STOCKED_STORE_IDS = ['1001', '1002'];
export const STORE_WITHOUT_STOCK_ID = '1003';
const CLOSED_TODAY_STORE_ID = '1004';

type Row = [name: string, type: string, address: string, latitude: number, longitude: number];

/**
 * New rows belong at the end. One put in earlier would shift the ids after it, and the constants
 * above would then name other stores.
 */
const ROWS: Row[] = [
  ['Madison Avenue', LANDMARK, '710 Madison Avenue, New York, NY 10065', 40.7659, -73.9694],
  ['SoHo', RETAIL, '84 Greene Street, New York, NY 10012', 40.7235, -74.0003],
  ['Brooklyn Heights', CONCESSION, '152 Montague Street, Brooklyn, NY 11201', 40.6944, -73.9933],
  ['The Reading Room Café', HOSPITALITY, '21 East 62nd Street, New York, NY 10065', 40.7655, -73.9702],
  ['Greenwich', RETAIL, '310 Greenwich Avenue, Greenwich, CT 06830', 41.0239, -73.6255],
  ['Newbury Street', RETAIL, '140 Newbury Street, Boston, MA 02116', 42.3509, -71.0769],
  ['Georgetown', RETAIL, '3120 M Street NW, Washington, DC 20007', 38.905, -77.0618],
  ['Oak Street', LANDMARK, '58 East Oak Street, Chicago, IL 60611', 41.9008, -87.6264],
  ['Design District', RETAIL, '120 NE 40th Street, Miami, FL 33137', 25.8133, -80.1929],
  ['Knox Street', RETAIL, '3200 Knox Street, Dallas, TX 75205', 32.8236, -96.7912],
  ['Beverly Hills', LANDMARK, '350 North Beverly Drive, Beverly Hills, CA 90210', 34.0693, -118.4006],
  ['Jackson Square', RETAIL, '440 Jackson Street, San Francisco, CA 94111', 37.7965, -122.4025],
  ['University Village', CONCESSION, '2620 NE Village Lane, Seattle, WA 98105', 47.6625, -122.2988],
  ['Harriman Outlet', OUTLET, '498 Valley Court, Harriman, NY 10926', 41.3168, -74.1285],
];

/**
 * Needs an entry for each state in ROWS, or the phone number would begin with the word undefined.
 */
const AREA_CODES: Record<string, string> = {
  CA: '310',
  CT: '203',
  DC: '202',
  FL: '305',
  IL: '312',
  MA: '617',
  NY: '212',
  TX: '214',
  WA: '206',
};

/** Each store types its own, in its own way. */
const PHONE_FORMATS = ['a.b.c', 'a-b-c', '(a) b-c', 'abc', '+1 a b c'];

/**
 * Takes the five formats in turn. Index 2 uses "(a) b-c" and gives (212) 555-0112; index 5 starts
 * again with the dots.
 */
const writePhone = (index: number, ...[area, exchange, line]: [string, string, string]) =>
  (PHONE_FORMATS[index % PHONE_FORMATS.length] ?? '')
    .replace('a', area)
    .replace('b', exchange)
    .replace('c', line);

const notes = (header: string, text: string, ...services: string[]) => ({
  header,
  html: `<p>${text}</p><ul>${services.map((service) => `<li>${service}</li>`).join('')}</ul>`,
});

const USUAL_NOTES = notes(
  'At This Location',
  'The season’s collections for men and women, chosen for the neighborhood.',
  'Pick-up of online orders',
  'Returns and exchanges',
  'Complimentary gift boxing',
);

const NOTES: Record<string, Store['notes']> = {
  [LANDMARK]: notes(
    'About This Store',
    'Our full collections, with made-to-measure tailoring and monogramming on site.',
    'Private styling appointments',
    'Alterations while you wait',
    'The home collection and interior design advice',
  ),
  [HOSPITALITY]: notes(
    'At the Café',
    'Coffee, tea and a light lunch among the shelves of our library.',
    'No reservations needed',
    'Available for private events',
  ),
};

/**
 * Other types fall back to "store", so Madison Avenue has store-1001 and the café interior-1004.
 */
const PICTURES: Record<string, string> = { [HOSPITALITY]: 'interior', [CONCESSION]: 'accessories' };

const APPOINTMENTS = {
  c_appointmentRequestEnabled: true,
  c_pdpAppointmentRequestEnabled: true,
  c_appointmentCTA: 'Book an Appointment',
};

export const stores: Store[] = ROWS.map(([name, type, address, latitude, longitude], index) => {
  // "84 Greene Street, New York, NY 10012" gives the street, the city and "NY 10012", which is
  // then split at its space. A further comma in the street would push the city and state out of
  // place.
  const [address1 = '', city = '', region = ''] = address.split(', ');
  const [stateCode = '', postalCode = ''] = region.split(' ');
  const id = String(1001 + index);
  return {
    id,
    name,
    type,
    address1,
    city,
    stateCode,
    postalCode,
    latitude,
    longitude,
    phone: writePhone(index, `${AREA_CODES[stateCode]}`, '555', `01${10 + index}`),
    offersPickUp: type !== HOSPITALITY,
    picture: `${PICTURES[type] ?? 'store'}-${id}`,
    notes: NOTES[type] ?? USUAL_NOTES,
    custom: type === LANDMARK ? APPOINTMENTS : {},
  };
});

export const findStore = (id: string) => stores.find((store) => store.id === id);

const DAYS = ['MON', 'TUE', 'WED', 'THU', 'FRI', 'SAT', 'SUN'];

function hoursOn(day: string, { id, type }: Store): string {
  // getDay counts Sunday as 0, so Sunday gives -1, which at() reads from the end as SUN; Monday
  // gives 0, MON.
  const today = DAYS.at(new Date().getDay() - 1);
  // Comes first, or the café's usual hours would hide its closed day.
  if (id === CLOSED_TODAY_STORE_ID && day === today) return 'Closed';
  // Comes before the Sunday rule, so the café keeps these hours on Sundays too.
  if (type === HOSPITALITY) return '8:00 AM - 5:00 PM';
  if (day === 'SUN') return '12:00 PM - 6:00 PM';
  return type === LANDMARK ? '10:00 AM - 8:00 PM' : '10:00 AM - 7:00 PM';
}

/** A line for each day, such as "MON: 10:00 AM - 7:00 PM". */
export const weekOf = (store: Store) => DAYS.map((day) => `${day}: ${hoursOn(day, store)}`);
