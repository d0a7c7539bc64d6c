export interface StoreEventItem {
  title?: string;
  imageUrl: string;
}

export interface NormalizedStore {
  id: string;
  name: string;
  image?: string;
  phone?: string;
  /** The distance from the searched place, in miles. */
  radius?: number;
  /** A `StoreTypes` code. */
  storetype?: string;
  address: { address1?: string; city?: string; stateCode?: string; postalCode?: string };
  latitude?: number;
  longitude?: number;
  /** Today's closing time, such as "7.00 PM"; "CLOSED"; or empty when today is not listed. */
  openTime?: string;
  /** One line a day. */
  openHours?: string;
  openHoursHtml?: string;
  appointmentTitle?: string;
  appointmentEnabled?: boolean;
  pdpAppointmentEnabled?: boolean;
  disableFindIn?: boolean;
  disablePickupIn?: boolean;
  locationHeader?: string;
  locationDescription?: string;
  locationDescriptionEnabled?: boolean;
  storeEventsEnabled?: boolean;
  storeEvent?: { header: string; items: StoreEventItem[] };
}

/** The store types that the store finder lists. */
export enum StoreTypes {
  Retail = '1',
  Landmark = '4',
  Concession = '5',
  Hospitality = '6',
}

/** How a bag line reaches the shopper. Each value is also the id of the line's shipment. */
export enum DeliveryOption {
  Home = 'me',
  Store = 'bopis',
}
