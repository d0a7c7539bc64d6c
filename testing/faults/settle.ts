import { act } from '@testing-library/react-native';
import * as http from '@/platform/http/transport';

/** Longer than any pause, repeat or delayed load of the app. */
const PATIENCE_MS = 6000;
const TICK_MS = 250;

let requestsUnderWay = 0;

/** Hands the app's timers to `settle`. Dates stay real, as the sandbox's are. */
export function holdTheClock(): void {
  jest.useFakeTimers({ doNotFake: ['Date', 'performance', 'nextTick', 'queueMicrotask', 'setImmediate'] });
  const { transport } = http;
  // Two runs in one file share the watch.
  if (jest.isMockFunction(transport)) return;
  jest.spyOn(http, 'transport').mockImplementation((...request) => {
    requestsUnderWay += 1;
    return transport(...request).finally(() => {
      requestsUnderWay -= 1;
    });
  });
}

async function untilAnswered() {
  do {
    await act(async () => {
      await Promise.allSettled(
        jest
          .mocked(http.transport)
          .mock.results.splice(0)
          .map(({ value }) => value),
      );
      await new Promise(setImmediate);
    });
  } while (requestsUnderWay > 0);
}

/**
 * Runs an action and all that it sets off. Time passes only while no request is under way, so waits
 * cost nothing, a slow machine changes nothing, and an action that never ends is found out.
 */
export async function settle<Result>(action: () => Result | Promise<Result>): Promise<Result> {
  let hasEnded = false;
  let outcome: Promise<Result> | undefined;
  await act(async () => {
    outcome = Promise.resolve().then(action);
    const end = () => {
      hasEnded = true;
    };
    outcome.then(end, end);
  });

  await untilAnswered();
  for (let waited = 0; waited < PATIENCE_MS && jest.getTimerCount() > 0; waited += TICK_MS) {
    await act(async () => jest.advanceTimersByTime(TICK_MS));
    await untilAnswered();
  }
  if (!outcome || !hasEnded) throw new Error('The action never ended.');
  return outcome;
}
