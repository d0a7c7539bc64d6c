/*
 * Makes the members that a new shop starts with: a customer with addresses, cards and a wishlist,
 * and an employee. It is a function, so each call gives new member objects and lists that one shop
 * can change without affecting another.
 */
import { shopSamples } from '@/sandbox/shop/shopSamples';
import type { Member, SavedCard } from '@/sandbox/shop/types';
import { createMember } from './members';
import { sampleStyleAnswers } from './styleQuiz';
import { sampleWishlist } from './wishlist';

const { member, employee, addresses, cards } = shopSamples;

/**
 * The expiry year counts from today, so the samples do not age. With -1 the card ran out in March
 * of last year, which gives an expired card to try.
 */
const savedCard = (id: string, type: string, number: string, yearsLeft = 3): SavedCard => ({
  id,
  token: `token-${id}`,
  type,
  holder: `${member.firstName} ${member.lastName}`,
  lastDigits: number.slice(-4),
  expiryMonth: 3,
  expiryYear: new Date().getFullYear() + yearsLeft,
  declines: false,
});

export const createSampleMembers = (): Member[] => [
  {
    ...createMember(member),
    profile: { ...sampleStyleAnswers(), phone_mobile: addresses.newYork.phone },
    addresses: [
      { id: 'Home', address: addresses.newYork },
      { id: 'Studio', address: addresses.portland },
      { id: 'Mom', address: addresses.boston },
    ],
    preferredAddressId: 'Home',
    cards: [
      savedCard('visa', 'Visa', cards.visa),
      savedCard('master', 'Master', cards.mastercard),
      savedCard('amex', 'Amex', '371449635398431', -1),
    ],
    defaultCardId: 'visa',
    productLists: [sampleWishlist()],
  },
  { ...createMember(employee), isEmployee: true, profile: sampleStyleAnswers() },
];
