export interface StoreDocument {
  id: string;
  name: string;
  image?: string;
  phone?: string;
  address1?: string;
  city?: string;
  state_code?: string;
  postal_code?: string;
  latitude?: number;
  longitude?: number;
  /** Only in search results, in the unit of the search. */
  distance?: number;
  inventory_id?: string;
  /** Day lines such as "MON: 10:00 AM - 7:00 PM", joined by "<br>". */
  store_hours?: string;
  c_appointmentCTA?: string;
  c_appointmentRequestEnabled?: boolean;
  c_disableFindInStore?: boolean;
  c_disablePickupInStore?: boolean;
  c_locationNotes?: string;
  c_locationNotesEnabled?: boolean;
  c_locationNotesHeader?: string;
  c_pdpAppointmentRequestEnabled?: boolean;
  c_storeEvent1?: string;
  c_storeEvent1Image?: string;
  c_storeEvent2?: string;
  c_storeEvent2Image?: string;
  c_storeEvent3?: string;
  c_storeEvent3Image?: string;
  c_storeEventsEnabled?: boolean;
  c_storeEventsHeader?: string;
  c_storetype?: string;
}
