/*
 * Creates members, registers them in the shop's map under their id, and finds them again by e-mail
 * address or login header. Lookups go through the whole map and ignore letter case. Registration
 * checks the address before it creates and stores the member.
 */
import { randomInt } from 'node:crypto';
import { newId } from '@/sandbox/shop/newId';
import type { Member, Shop } from '@/sandbox/shop/types';
import { Fault } from '@/sandbox/shopApi/Fault';
import { hashPassword, passwordMatches } from './passwords';

interface Registration {
  id?: string;
  email: string;
  firstName: string;
  lastName: string;
  password?: string;
}

/**
 * Taking the password out of the rest keeps the plain text off the member. Without a password the
 * hash stays undefined, which passwordMatches refuses.
 */
export function createMember({ id = newId(), password, ...person }: Registration): Member {
  return {
    ...person,
    id,
    number: String(randomInt(100_000_000, 1_000_000_000)),
    passwordHash: password === undefined ? undefined : hashPassword(password),
    isEmployee: false,
    subscribed: false,
    createdAt: new Date(),
    profile: {},
    addresses: [],
    cards: [],
    productLists: [],
  };
}

export const findMemberByEmail = (shop: Shop, email: string) =>
  [...shop.members.values()].find((member) => member.email.toLowerCase() === email.trim().toLowerCase());

export function assertEmailIsFree(shop: Shop, email: string, owner?: Member) {
  const holder = findMemberByEmail(shop, email);
  // Passing the owner lets members keep their own address, even with other letter case.
  if (holder && holder !== owner) {
    throw new Fault(400, 'LoginAlreadyInUseException', 'The login is already in use.');
  }
}

export function registerMember(shop: Shop, registration: Registration) {
  assertEmailIsFree(shop, registration.email);
  const member = createMember(registration);
  shop.members.set(member.id, member);
  return member;
}

/** The member whose e-mail address and password a Basic `Authorization` header holds. */
export function authenticateMember(shop: Shop, authorization = '') {
  const encoded = /^Basic (.+)$/.exec(authorization)?.[1] ?? '';
  // Only the first colon separates the two, so 'a:b:c' means address 'a' and password 'b:c'.
  const [email = '', ...password] = Buffer.from(encoded, 'base64').toString().split(':');
  const member = findMemberByEmail(shop, email);
  return passwordMatches(password.join(':'), member?.passwordHash) ? member : undefined;
}
