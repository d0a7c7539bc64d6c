import type { Step } from './poloRoad';

/** Walks to the press that pays, and gives the step that waits for it. */
export async function untilPayment([...steps]: Step[]): Promise<Step> {
  const payment = steps.pop();
  if (!payment) throw new Error('The road has no steps.');
  for (const step of steps) {
    await step.prepare?.();
    expect(await step.take()).toMatchObject({ showsSuccess: true });
  }
  return payment;
}
