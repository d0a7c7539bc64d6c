import { holdTheClock } from '@/testing/faults/settle';
import { testRoadsOn } from '@/testing/faults/testRoadsUnder';
import { alterMembers, type MemberChange } from './alterMembers';

const isAmount = (member: string) => /price|total|amount|balance/i.test(member);

/** What has an order of its own: the lines, the stores by their distance, and what is on a product's page. */
const isOrdered = (member: string) => /items$|\/stores|\/products/.test(member);

/** Floating-point sums come out a little above or below the amount. */
const blur =
  (error: number): MemberChange =>
  (value, member) => {
    if (Array.isArray(value)) return isOrdered(member) ? [null, ...value] : [null, ...value].reverse();
    if (typeof value === 'number' && isAmount(member)) return (value + error).toFixed(9);
    return /currency$/.test(member) ? null : value;
  };

beforeAll(holdTheClock);

describe.each([1e-9, -1e-9])(
  'amounts as texts that are off by %d, no currency and lists in any order stop no purchase, and change none',
  (error) => testRoadsOn(alterMembers(blur(error))),
);
