/*
 * Reads the encrypted card fields of a request and checks them. readEncryptedCard goes through
 * number, security code and expiry date in that order, and the first that fails is named in the
 * fault. Of the number, only the last four digits and whether it is the declined sample remain in
 * the result.
 */
import cardValidator from 'card-validator';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import type { Card } from '@/sandbox/shop/types';
import { Fault } from '@/sandbox/shopApi/Fault';
import { decryptCardField } from './decryptCardField';

export interface EncryptedCard {
  payment_card?: { holder?: string; card_type?: string };
  c_encryptedCardNumber?: string;
  c_encryptedMonth?: string;
  c_encryptedYear?: string;
  c_encryptedSecurityCode?: string;
}

const invalidCard = (part: string) =>
  new Fault(400, 'InvalidPaymentCardException', `The card's ${part} is missing or invalid.`);

/**
 * A card of 12/2030 expires at the start of 1 January 2031, local time.
 */
export const isExpired = ({ expiryYear, expiryMonth }: Card) =>
  // Months count from 0 here, so this is the first day after the expiry month.
  new Date(expiryYear, expiryMonth) <= new Date();

export function assertSecurityCode({ c_encryptedSecurityCode }: EncryptedCard) {
  // A field that is missing or cannot be decrypted becomes empty text, which fails the pattern
  // like a code of the wrong length.
  if (!/^\d{3,4}$/.test(decryptCardField('cvc', c_encryptedSecurityCode) ?? '')) {
    throw invalidCard('security code');
  }
}

export function readEncryptedCard(encrypted: EncryptedCard): Card {
  const number = decryptCardField('number', encrypted.c_encryptedCardNumber)?.replace(/\s/g, '');
  if (!number || !cardValidator.number(number).isValid) throw invalidCard('number');
  assertSecurityCode(encrypted);

  const month = decryptCardField('expiryMonth', encrypted.c_encryptedMonth) ?? '';
  const card = {
    type: encrypted.payment_card?.card_type ?? '',
    holder: encrypted.payment_card?.holder ?? '',
    lastDigits: number.slice(-4),
    expiryMonth: Number(month),
    expiryYear: Number(decryptCardField('expiryYear', encrypted.c_encryptedYear)),
    declines: number === shopSamples.cards.declined,
  };
  // The month needs two digits: '05' passes and '5' does not. A missing year becomes NaN and a
  // year such as 30 is too small, so both fail here.
  const isDate = /^(0[1-9]|1[0-2])$/.test(month) && card.expiryYear >= 2000;
  if (!isDate || isExpired(card)) throw invalidCard('expiry date');
  return card;
}
