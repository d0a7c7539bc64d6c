/*
 * Builds the starting state of one sandbox shop, held in memory, and attaches the handles that
 * inspect and change it. Each call makes its own maps and lists, and gift cards get new balance
 * entries from the samples.
 */
import { Decimal } from 'decimal.js';
import { createStock } from '@/sandbox/catalogue/createStock';
import { createHandles } from './createHandles';
import { createSampleMembers } from './customers/createSampleMembers';
import { shopSamples } from './shopSamples';
import type { Shop } from './types';

/** All that changes while the sandbox runs. The catalogue is shared and never changes. */
export function createShop() {
  const shop: Shop = {
    stock: createStock(),
    members: new Map(createSampleMembers().map((member) => [member.id, member])),
    logins: {
      tokenLifetimeSeconds: 1800,
      accessTokens: new Map(),
      refreshTokens: new Map(),
      codes: new Map(),
      latestLogins: new Map(),
      providerRequests: new Map(),
      guestIdsByUsid: new Map(),
      sessions: new Map(),
    },
    baskets: new Map(),
    orders: [],
    failedOrders: [],
    lastOrderNumber: 70002000,
    charges: [],
    giftCards: new Map(
      Object.values(shopSamples.giftCards).map(({ number, pin, balance }) => [
        number,
        { pin, balance: new Decimal(balance) },
      ]),
    ),
    notifyMeSignUps: [],
    surveyResponses: [],
    passwordResets: [],
  };
  // The handles go onto the very object they close over, so when one replaces a list, as failOrder
  // does with the charges, whoever holds the shop sees the new list.
  return Object.assign(shop, createHandles(shop));
}
