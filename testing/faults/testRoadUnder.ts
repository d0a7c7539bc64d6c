/*
 * Walks whole shopping roads and breaks one request per walk. An unbroken walk in `beforeAll`
 * records which requests each step sends, and each test then takes one step's list and repeats the
 * road for every entry. The other steps of such a walk must succeed as usual, and the road must
 * still end in one order. All walks share one phone, so each starts by quitting it and resetting
 * device and sandbox.
 */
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
import { Phone } from './Phone';
import { pickUpRoad } from './pickUpRoad';
import { poloRoad, type Road, type Step } from './poloRoad';
import { holdTheClock } from './settle';
import { type Target, targetsSince, withBroken } from './targets';

const STEP_TIMEOUT_MS = 180_000;

const phone = new Phone();

/** Walks the whole road in a new shop on a new device. */
async function walk(road: Road, takeStep: (step: Step) => Promise<void>) {
  phone.quit();
  resetDevice();
  globalThis.__TEST__.resetSandbox();
  for (const step of road.createSteps(phone)) {
    await step.prepare?.();
    await takeStep(step);
  }
  // Comes after the last step, so a retry that ordered twice fails here even if each step looked
  // right by itself.
  expectOneOrder(road.order);
}

async function takeUnbroken(step: Step) {
  const outcome = await step.take();
  expect({ step: step.name, ...outcome }).toMatchObject({ step: step.name, showsSuccess: true });
  expectNoFalseSuccess(step, outcome);
  expectNothingLoading(phone, outcome);
}

async function takeBroken(step: Step, target: Target, failure: Failure) {
  // Read before the fault, as the later comparison needs to know who was shopping until then.
  const shopper = await shopperOnDevice();
  const outcome = await withBroken(target, failure, () => step.take());

  expectNoFalseSuccess(step, outcome);
  expectNothingLoading(phone, outcome);
  await expectSameShopper(phone, shopper);

  // The shopper goes by what is on screen: unless that says the step is done, they try again.
  const triesAgain = !outcome.showsSuccess && !step.showsInBag?.();
  // A step in the checkout skips this first read and is only checked after the possible retry.
  if (!step.isInCheckout) await expectNextReadTrue(phone);
  if (triesAgain) await takeUnbroken(step);
  await expectNextReadTrue(phone);
}

/**
 * Finds the requests of each step on a walk without faults, then walks the road once for each of them,
 * breaking that request alone.
 */
function testRoad(road: Road, failure: Failure): void {
  // Filled when `beforeAll` runs, which is after the tests are defined. Hence the tests are named
  // by step and look up their targets only once they run.
  const targets = new Map<string, Target[]>();

  beforeAll(async () => {
    await walk(road, async (step) => {
      const earlier = sandbox().requests.length;
      await takeUnbroken(step);
      targets.set(step.name, targetsSince(earlier));
    });
  }, STEP_TIMEOUT_MS);

  // These steps are created for their names and flags alone. Each walk creates its own set.
  const brokenSteps = road.createSteps(phone).filter(({ isSpared }) => !isSpared);
  test.each(brokenSteps.map(({ name }) => name))(
    'the road holds whichever request of "%s" is broken',
    async (name) => {
      const problems: string[] = [];
      // Without this, a step that recorded no requests would pass with nothing broken.
      expect(targets.get(name)?.length).toBeGreaterThan(0);
      for (const target of targets.get(name) ?? []) {
        // A failed walk is noted and the loop goes on, so one run reports every target that fails.
        // `skip` counts from zero: a skip of 0 is reported as no. 1.
        await walk(road, (step) =>
          step.name === name ? takeBroken(step, target, failure) : takeUnbroken(step),
        ).catch((error) => problems.push(`${target.kind} (no. ${target.skip + 1}): ${error}`));
      }
      if (problems.length > 0) throw new Error(problems.join('\n\n'));
    },
    STEP_TIMEOUT_MS,
  );
}

export function testRoadUnder(failure: Failure): void {
  beforeAll(holdTheClock);
  describe('two polos', () => testRoad(poloRoad, failure));
  describe('gift cards and a monogram', () => testRoad(giftRoad, failure));
  describe('a pick-up', () => testRoad(pickUpRoad, failure));
}
