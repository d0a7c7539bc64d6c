import type { CustomerDocument } from '@/commerce/wire/customer';
import type { AccountAddress } from './address';
import type { AccountPaymentInstrument } from './payment';

/** The customer of a bag or an order. */
export interface CustomerInfoRecord {
  customerId?: string;
  customerNumber?: string;
  email: string;
  firstName: string;
  lastName: string;
  login: string;
  enabled?: boolean;
  creationDate?: Date;
  lastModified?: Date;
}

export interface StyleQuizResults {
  brand: string[];
  division: string[];
  interests: string[];
  style: string[];
}

/**
 * What members can say of themselves beyond their name and e-mail address, under the backend's names. Once a new field is in
 * the backend's document and here, requests and records have it, and the compiler names the form that has to draw it.
 */
export const PROFILE_FIELDS = [
  'gender',
  'phone_mobile',
  // The birthday's day and month.
  'c_day',
  'c_month',
  // The id of the saved store.
  'c_mystore',
] as const satisfies (keyof CustomerDocument)[];

export type ProfileField = (typeof PROFILE_FIELDS)[number];

export type Profile = Pick<CustomerDocument, ProfileField>;

export interface CustomerAccount extends CustomerInfoRecord, Profile {
  addresses?: AccountAddress[];
  paymentInstruments?: AccountPaymentInstrument[];
  /** Absent until the quiz has been taken. */
  c_vorerozivoroStyleQuiz?: StyleQuizResults;
  c_activeEmployee?: boolean;
  c_customerGroup?: string[];
}
