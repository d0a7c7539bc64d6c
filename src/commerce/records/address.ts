export interface NormalizedAddress {
  /** For a saved address, the name that the shopper gave it. */
  id?: string;
  address1: string;
  address2?: string;
  city: string;
  companyName?: string;
  countryCode?: string;
  firstName: string;
  fullName?: string;
  jobTitle?: string;
  lastName?: string;
  phone?: string;
  postBox?: string;
  postalCode: string;
  salutation?: string;
  secondName?: string;
  stateCode: string;
  suffix?: string;
  suite?: string;
  title?: string;
  /** Saved addresses only. */
  preferred?: boolean;
  /** Kept by address forms; the backend neither sends nor takes it. */
  email?: string;
}

export interface SavedAddress extends NormalizedAddress {
  preferred: boolean;
}

/** An address inside a customer record, where nothing is given a default. */
export type AccountAddress = Partial<
  Pick<
    NormalizedAddress,
    | 'id'
    | 'firstName'
    | 'lastName'
    | 'fullName'
    | 'companyName'
    | 'address1'
    | 'address2'
    | 'city'
    | 'phone'
    | 'preferred'
    | 'postalCode'
    | 'countryCode'
    | 'stateCode'
  >
>;

/** An address on its way to the backend. */
export interface AddressRequest extends Partial<NormalizedAddress> {
  /** Where a shipment's notices go. */
  emailAddress?: string;
  /** The name under which an edited address is saved now. */
  oldId?: string;
}
