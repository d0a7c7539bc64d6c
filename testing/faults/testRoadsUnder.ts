import type { Alteration } from '@/sandbox/createSandbox';
import type { Failure } from '@/sandbox/http/breakages';
import { resetDevice } from '@/testing/device';
import { sandbox } from '@/testing/sandbox';
import { giftRoad } from './giftRoad';
import {
  expectNextReadTrue,
  expectNoFalseSuccess,
  expectNothingLoading,
  expectOneOrder,
  expectSameShopper,
  shopperOnDevice,
} from './invariants';
import { memberRoad } from './memberRoad';
import { Phone } from './Phone';
import { pickUpRoad } from './pickUpRoad';
import { poloRoad, type Road, type Step } from './poloRoad';
import { isAtRisk, type Target, targetsSince, tryBroken } from './targets';
import { giftCardRoad, walletRoads } from './walletRoads';

const ROAD_TIMEOUT_MS = 300_000;

const roads: Record<string, Road> = {
  'two polos': poloRoad,
  'gift cards, a monogram and homeware': giftRoad,
  'a pick-up': pickUpRoad,
  'a wishlist, gift options and saved payments': memberRoad,
  'a gift card': giftCardRoad,
  ...walletRoads,
};

const phone = new Phone();

/** Walks the whole road in a new shop on a new device. */
async function walk(road: Road, takeStep: (step: Step) => Promise<void>, alteration?: Alteration) {
  phone.quit();
  resetDevice();
  globalThis.__TEST__.resetSandbox();
  if (alteration) sandbox().alterAnswers(alteration);
  for (const step of road.createSteps(phone)) {
    await step.prepare?.();
    await takeStep(step);
  }
  expectOneOrder(road);
}

async function takeUnbroken(step: Step) {
  const outcome = await step.take();
  expect({ step: step.name, ...outcome }).toMatchObject({ step: step.name, showsSuccess: true });
  expectNoFalseSuccess(step, outcome);
  expectNothingLoading(phone, outcome);
}

/** Tells whether the step sent the request that was to break. */
async function takeBroken(step: Step, target: Target, failure: Failure) {
  const shopper = await shopperOnDevice();
  const { result: outcome, wasSent } = await tryBroken(target, failure, () => step.take());

  expectNoFalseSuccess(step, outcome);
  expectNothingLoading(phone, outcome);
  await expectSameShopper(phone, shopper);

  // The shopper goes by what is on screen: unless that says the step is done, they try again.
  const triesAgain = !outcome.showsSuccess && !step.showsInBag?.();
  if (!step.isInCheckout) await expectNextReadTrue(phone);
  if (triesAgain) await takeUnbroken(step);
  await expectNextReadTrue(phone);
  return wasSent;
}

/**
 * Finds the requests of each step on a walk without faults. Each walk after that breaks another request of every
 * step, until all have been broken.
 */
function testRoad(road: Road, failure: Failure): void {
  test(
    'the road holds whichever requests are broken',
    async () => {
      const left = new Map<string, Target[]>();
      await walk(road, async (step) => {
        const earlier = sandbox().requests.length;
        await takeUnbroken(step);
        if (!step.isSpared) left.set(step.name, targetsSince(earlier));
      });
      for (const [name, targets] of left) {
        expect({ name, requests: targets.length }).not.toEqual({ name, requests: 0 });
        left.set(name, targets.filter(isAtRisk(failure)));
      }

      const problems: string[] = [];
      while ([...left.values()].some((targets) => targets.length > 0)) {
        const broken: string[] = [];
        await walk(road, async (step) => {
          const targets = left.get(step.name);
          const target = targets?.shift();
          if (!target) return takeUnbroken(step);
          broken.push(`${step.name}: ${target.kind} (no. ${target.skip + 1})`);
          if (await takeBroken(step, target, failure)) return;
          // What was broken before it can have left the step with less to do: then it is for a later walk.
          if (broken.length === 1) throw new Error('The request was not sent.');
          targets?.push(target);
        }).catch((error) => problems.push([...broken, error].join('\n')));
      }
      if (problems.length > 0) throw new Error(problems.join('\n\n'));
    },
    ROAD_TIMEOUT_MS,
  );
}

export function testRoadsUnder(failure: Failure): void {
  describe.each(Object.entries(roads))('%s', (_name, road) => testRoad(road, failure));
}

/** Walks each road once while every backend sends its documents so. */
export function testRoadsOn(alteration: Alteration): void {
  test.each(Object.entries(roads))('%s', (_name, road) => walk(road, takeUnbroken, alteration));
}
