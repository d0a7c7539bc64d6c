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

export interface CustomerAccount extends CustomerInfoRecord {
  addresses?: AccountAddress[];
  paymentInstruments?: AccountPaymentInstrument[];
  gender?: number;
  phone_mobile?: string;
  /** The birthday's day and month. */
  c_day?: number | string;
  c_month?: number | string;
  /** The id of the saved store. */
  c_mystore?: string;
  /** Absent until the quiz has been taken. */
  c_vorerozivoroStyleQuiz?: StyleQuizResults;
  c_activeEmployee?: boolean;
  c_customerGroup?: string[];
}
