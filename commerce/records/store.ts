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
