import { holdTheClock } from '@/testing/faults/settle';
import { testRoadsOn } from '@/testing/faults/testRoadsUnder';
import { alterMembers } from './alterMembers';

const isAmount = (member: string) => /price|total|amount/i.test(member);

/** What has an order of its own: the lines, the stores by their distance, and what is on a product's page. */
const isOrdered = (member: string) => /items$|\/stores|\/products/.test(member);

function blur(value: unknown, member: string): unknown {
  if (Array.isArray(value)) return isOrdered(member) ? [null, ...value] : [null, ...value].reverse();
  if (typeof value === 'number' && isAmount(member)) return (value + 1e-9).toFixed(9);
  return /currency$/.test(member) ? null : value;
}

beforeAll(holdTheClock);

describe('amounts as texts with too many decimals, no currency and lists in any order stop no purchase, and change none', () =>
  testRoadsOn(alterMembers(blur)));
