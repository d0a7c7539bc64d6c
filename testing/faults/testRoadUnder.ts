import type { Failure } from '@/sandbox/http/breakages';
import { resetDevice } from '@/testing/device';
import { sandbox } from '@/testing/sandbox';
import { createRoad, type Step } from './createRoad';
import {
  expectNextReadTrue,
  expectNoFalseSuccess,
  expectNothingLoading,
  expectOneOrder,
  expectSameShopper,
  shopperOnDevice,
} from './invariants';
import { Phone } from './Phone';
import { holdTheClock } from './settle';
import { type Target, targetsSince, withBroken } from './targets';

const STEP_TIMEOUT_MS = 180_000;

const phone = new Phone();

/** Walks the whole road in a new shop on a new device. */
async function walk(takeStep: (step: Step) => Promise<void>) {
  phone.quit();
  resetDevice();
  globalThis.__TEST__.resetSandbox();
  for (const step of createRoad(phone)) {
    await step.prepare?.();
    await takeStep(step);
  }
  expectOneOrder();
}

async function takeUnbroken(step: Step) {
  const outcome = await step.take();
  expect({ step: step.name, ...outcome }).toMatchObject({ step: step.name, showsSuccess: true });
  expectNoFalseSuccess(step, outcome);
  expectNothingLoading(phone, outcome);
}

async function takeBroken(step: Step, target: Target, failure: Failure) {
  const shopper = await shopperOnDevice();
  const outcome = await withBroken(target, failure, () => step.take());

  expectNoFalseSuccess(step, outcome);
  expectNothingLoading(phone, outcome);
  await expectSameShopper(phone, shopper);

  // The shopper goes by what is on screen: unless that says the step is done, they try again.
  const triesAgain = !outcome.showsSuccess && !step.showsInBag?.();
  if (!step.isInCheckout) await expectNextReadTrue(phone);
  if (triesAgain) await takeUnbroken(step);
  await expectNextReadTrue(phone);
}

/**
 * Finds the requests of each step on a walk without faults, then walks the road once for each of them,
 * breaking that request alone.
 */
export function testRoadUnder(failure: Failure): void {
  const targets = new Map<string, Target[]>();

  beforeAll(async () => {
    holdTheClock();
    await walk(async (step) => {
      const earlier = sandbox().requests.length;
      await takeUnbroken(step);
      targets.set(step.name, targetsSince(earlier));
    });
  }, STEP_TIMEOUT_MS);

  test.each(createRoad(phone).map(({ name }) => name))(
    'the road holds whichever request of "%s" is broken',
    async (name) => {
      const problems: string[] = [];
      expect(targets.get(name)?.length).toBeGreaterThan(0);
      for (const target of targets.get(name) ?? []) {
        await walk((step) =>
          step.name === name ? takeBroken(step, target, failure) : takeUnbroken(step),
        ).catch((error) => problems.push(`${target.kind} (no. ${target.skip + 1}): ${error}`));
      }
      if (problems.length > 0) throw new Error(problems.join('\n\n'));
    },
    STEP_TIMEOUT_MS,
  );
}
