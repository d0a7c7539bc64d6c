import type { Store } from './types';

const RETAIL = '1';
const LANDMARK = '4';
const CONCESSION = '5';
const HOSPITALITY = '6';

export const STORE_WITHOUT_STOCK_ID = '1003';

type Row = [name: string, type: string, address: string, latitude: number, longitude: number];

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
];

const LANDMARK_SERVICES = {
  c_appointmentRequestEnabled: true,
  c_pdpAppointmentRequestEnabled: true,
  c_appointmentCTA: 'Book an Appointment',
  c_locationNotesEnabled: true,
  c_locationNotesHeader: 'About This Store',
  c_locationNotes: 'Our full collections, with made-to-measure tailoring and monogramming on site.',
};

export const stores: Store[] = ROWS.map(([name, type, address, latitude, longitude], index) => {
  const [address1 = '', city = '', region = ''] = address.split(', ');
  const [stateCode = '', postalCode = ''] = region.split(' ');
  return {
    id: String(1001 + index),
    name,
    type,
    address1,
    city,
    stateCode,
    postalCode,
    latitude,
    longitude,
    phone: `(212) 555-01${10 + index}`,
    offersPickUp: type !== HOSPITALITY,
    custom: type === LANDMARK ? LANDMARK_SERVICES : {},
  };
});

export const findStore = (id: string) => stores.find((store) => store.id === id);
