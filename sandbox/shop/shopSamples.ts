import type { Address } from './types';

const newYork = {
  first_name: 'Maya',
  last_name: 'Lindqvist',
  address1: '245 W 17th St',
  address2: 'Apt 4B',
  city: 'New York',
  state_code: 'NY',
  postal_code: '10011',
  country_code: 'US',
  phone: '2125550142',
} satisfies Address;

const portland = {
  first_name: 'Maya',
  last_name: 'Lindqvist',
  address1: '12 NE Oak St',
  city: 'Portland',
  state_code: 'OR',
  postal_code: '97232',
  country_code: 'US',
  phone: '5035550118',
} satisfies Address;

const boston = {
  first_name: 'Ingrid',
  last_name: 'Lindqvist',
  address1: '88 Chestnut St',
  city: 'Boston',
  state_code: 'MA',
  postal_code: '02108',
  country_code: 'US',
  phone: '6175550163',
} satisfies Address;

/** The accounts, cards and codes that every fresh shop knows. */
export const shopSamples = {
  /** Has three addresses, three cards of which one has expired, past orders, a wishlist, quiz answers and an empty bag. */
  member: {
    id: 'sample-member',
    email: 'member@example.com',
    password: 'Sandbox#2468',
    firstName: 'Maya',
    lastName: 'Lindqvist',
  },
  employee: {
    id: 'sample-employee',
    email: 'employee@example.com',
    password: 'Sandbox#1357',
    firstName: 'Theo',
    lastName: 'Marsh',
  },
  /** Who signs in on each provider's page. The account is made at the first sign-in. */
  providerAccounts: {
    google: { email: 'gia.google@example.com', firstName: 'Gia', lastName: 'Romano' },
    apple: { email: 'arun.apple@example.com', firstName: 'Arun', lastName: 'Mehta' },
  },
  payPalBuyer: { email: 'paypal.buyer@example.com', address: newYork },
  klarnaBuyer: { email: 'klarna.buyer@example.com', address: newYork },
  addresses: { newYork, portland, boston },
  /** Any other well-formed number is approved too. */
  cards: {
    visa: '4111111111111111',
    mastercard: '5555555555554444',
    amex: '378282246310005',
    declined: '4000000000000002',
  },
  giftCards: {
    small: { number: '6006490000000025', pin: '1025', balance: '25.00' },
    medium: { number: '6006490000000100', pin: '1100', balance: '100.00' },
    large: { number: '6006490000005000', pin: '5000', balance: '5000.00' },
    empty: { number: '6006490000000000', pin: '1000', balance: '0.00' },
  },
  coupons: { tenPercentOff: 'WELCOME10', twentyFiveOffHundred: 'SAVE25' },
} as const;
