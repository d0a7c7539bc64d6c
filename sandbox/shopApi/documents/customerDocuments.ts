/*
 * Translates members, addresses and cards into the shop API's member names. The small builders
 * nest: a customer document is made of saved addresses and saved cards, which in turn wrap the
 * plain address and card documents that baskets use too.
 */
import { isExpired } from '@/sandbox/payments/cards';
import type { Address, Card, Member, SavedAddress, SavedCard } from '@/sandbox/shop/types';
import { API_VERSION } from '@/sandbox/shopApi/Fault';

/**
 * Missing or empty parts are dropped before joining, so a lone first name gets no trailing space.
 */
export const fullNameOf = (address: Address) =>
  [address.first_name, address.last_name].filter(Boolean).join(' ');

/**
 * An absent address stays undefined, so its member vanishes from the JSON.
 */
export const addressDocument = (address: Address | undefined) =>
  address && { ...address, full_name: fullNameOf(address) };

export const savedAddressDocument = (member: Member, { id, address }: SavedAddress) => ({
  ...addressDocument(address),
  address_id: id,
  preferred: id === member.preferredAddressId,
});

/**
 * Pads to 16 characters whatever the real number's length: '0005' becomes twelve asterisks and
 * '0005'.
 */
export const masked = (lastDigits: string) => lastDigits.padStart(16, '*');

export const cardDocument = (card: Card) => ({
  card_type: card.type,
  holder: card.holder,
  masked_number: masked(card.lastDigits),
  number_last_digits: card.lastDigits,
  expiration_month: card.expiryMonth,
  expiration_year: card.expiryYear,
  credit_card_expired: isExpired(card),
});

export const savedCardDocument = (member: Member, card: SavedCard) => ({
  payment_instrument_id: card.id,
  payment_method_id: 'CREDIT_CARD',
  payment_card: { ...cardDocument(card), credit_card_token: card.token },
  c_defaultPaymentCard: card.id === member.defaultCardId,
});

/**
 * The profile is spread first so that it can't override the fixed members below. Addresses and
 * cards appear only when `expand` names them.
 */
export const customerDocument = (member: Member, expand: string[] = []) => ({
  ...member.profile,
  _v: API_VERSION,
  auth_type: 'registered',
  customer_id: member.id,
  customer_no: member.number,
  email: member.email,
  login: member.email,
  first_name: member.firstName,
  last_name: member.lastName,
  enabled: true,
  creation_date: member.createdAt.toISOString(),
  c_activeEmployee: member.isEmployee,
  c_customergroup: member.isEmployee ? 'Everyone,Registered,Employees' : 'Everyone,Registered',
  addresses: expand.includes('addresses')
    ? member.addresses.map((address) => savedAddressDocument(member, address))
    : undefined,
  payment_instruments: expand.includes('paymentinstruments')
    ? member.cards.map((card) => savedCardDocument(member, card))
    : undefined,
});
