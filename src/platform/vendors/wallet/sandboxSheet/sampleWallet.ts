import { randomUUID } from '@/platform/random/random';
import { vendorAnswer } from '@/platform/vendors/recording';
import type { AuthorizedPayment, PaymentContact, PaymentItem } from '@/platform/vendors/wallet/types';

export const sampleCard = { displayName: 'Visa 1234', network: 'Visa', type: 'credit' };

const holder = {
  name: { givenName: 'Maya', familyName: 'Lindqvist' },
  emailAddress: 'wallet.buyer@example.com',
  phoneNumber: '(212) 555-0142',
};

const contacts: [PaymentContact, ...PaymentContact[]] = [
  {
    ...holder,
    postalAddress: {
      street: '245 W 17th St\nApt 4B',
      city: 'New York',
      state: 'NY',
      postalCode: '10011',
      ISOCountryCode: 'US',
    },
  },
  {
    ...holder,
    postalAddress: {
      street: '12 NE Oak St',
      city: 'Portland',
      state: 'OR',
      postalCode: '97232',
      ISOCountryCode: 'US',
    },
  },
];

/** The wallet's address book. The first entry is also the card's billing address. */
export const getContacts = () => vendorAnswer('wallet', 'contacts', contacts);

/** In a real token `data` is encrypted, and also tells the payment service which amount was authorised. */
export const createPaymentToken = ({ amount }: PaymentItem): AuthorizedPayment['paymentData'] => ({
  version: 'EC_v1',
  data: JSON.stringify({ transactionAmount: Math.round(Number(amount.value) * 100) }),
  signature: randomUUID(),
  header: { ephemeralPublicKey: randomUUID(), publicKeyHash: randomUUID(), transactionId: randomUUID() },
});
