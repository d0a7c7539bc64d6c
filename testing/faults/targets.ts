import { isEqual } from '@/foundation/utils/isEqual';
import type { Failure } from '@/sandbox/http/breakages';
import type { LoggedRequest } from '@/sandbox/http/requestLog';
import { sandbox } from '@/testing/sandbox';

/** One request of a step: its kind, and how many of that kind the step has sent before it. */
export interface Target {
  kind: string;
  skip: number;
}

/** Names a request alike from walk to walk: without the query, and without the ids that each shop makes up. */
const kindOf = ({ method, path }: LoggedRequest) => `${method} ${path.replace(/[0-9a-f-]{20,}/g, '*')}`;

/** The requests that the shop has had after its first `earlier`. */
export function targetsSince(earlier: number): Target[] {
  const kinds = sandbox().requests.slice(earlier).map(kindOf);
  return kinds.map((kind, place) => ({
    kind,
    skip: kinds.slice(0, place).filter((each) => each === kind).length,
  }));
}

/** Of what is sent twice, the payments and the order have to count once. What is added twice shows in the bag. */
export const isAtRisk =
  (failure: Failure) =>
  ({ kind }: Target) =>
    failure !== 'repeat' || /^(?!GET|POST .*\/items).*\/(baskets|orders)/.test(kind);

export const breakTarget = ({ kind, skip }: Target, failure: Failure, times = 1) =>
  sandbox().breakRequest((request) => kindOf(request) === kind, failure, { skip, times });

/** Takes a step with one of its requests broken, by default once, and tells whether the step did send it. */
export async function tryBroken<Result>(
  target: Target,
  failure: Failure,
  take: () => Promise<Result>,
  times = 1,
) {
  const earlier = sandbox().requests.length;
  const breakage = breakTarget(target, failure, times);
  const result = await take();
  breakage.mend();
  return { result, wasSent: targetsSince(earlier).some((sent) => isEqual(sent, target)) };
}

export async function withBroken<Result>(...attempt: Parameters<typeof tryBroken<Result>>) {
  const { result, wasSent } = await tryBroken(...attempt);
  expect(wasSent).toBe(true);
  return result;
}
