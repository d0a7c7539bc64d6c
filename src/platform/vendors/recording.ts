import { createEmitter, type Unsubscribe } from '@/platform/events/createEmitter';
import { exposeControls } from '@/platform/simulator/exposeControls';

export interface VendorCall {
  vendor: string;
  method: string;
  args: unknown[];
}

/** Enough for any journey, without growing for as long as the app runs. */
const MAX_CALLS = 5000;

const calls: VendorCall[] = [];
const stagedAnswers = new Map<string, unknown>();
const events = createEmitter<{ vendor: string; name: string; payload: unknown }>();

/** Writes one call into the log. `recordingSdk` does this for every method. */
export function recordCall(vendor: string, method: string, ...args: unknown[]): void {
  calls.push({ vendor, method, args: args.filter((arg) => typeof arg !== 'function') });
  if (calls.length > MAX_CALLS) calls.shift();
}

/** The sandbox's stand-in for an SDK: `behaviour`, with every call of its methods written into the log. */
export function recordingSdk<Sdk extends object>(vendor: string, behaviour: Sdk): Sdk {
  const sdk = { ...behaviour };
  for (const [method, member] of Object.entries(behaviour)) {
    if (typeof member !== 'function') continue;
    Object.assign(sdk, {
      [method]: (...args: unknown[]) => {
        recordCall(vendor, method, ...args);
        return member.apply(sdk, args);
      },
    });
  }
  return sdk;
}

/** What a stand-in answers: the value staged with `stageVendorAnswer`, else `usual`. A staged error is thrown. */
export function vendorAnswer<Answer>(vendor: string, method: string, usual: Answer): Answer {
  const key = `${vendor}.${method}`;
  if (!stagedAnswers.has(key)) return usual;
  const staged = stagedAnswers.get(key);
  if (staged instanceof Error) throw staged;
  return staged as Answer;
}

/** Lets a stand-in pass on what is sent with `sendVendorEvent`. */
export function onVendorEvent<Payload>(
  vendor: string,
  name: string,
  listener: (payload: Payload) => void,
): Unsubscribe {
  return events.subscribe((event) => {
    if (event.vendor === vendor && event.name === name) listener(event.payload as Payload);
  });
}

export const vendorCalls = (vendor?: string, method?: string): VendorCall[] =>
  calls.filter((call) => (!vendor || call.vendor === vendor) && (!method || call.method === method));

export function sendVendorEvent(vendor: string, name: string, payload?: unknown): void {
  events.emit({ vendor, name, payload });
}

export function stageVendorAnswer(vendor: string, method: string, answer: unknown): void {
  stagedAnswers.set(`${vendor}.${method}`, answer);
}

/** @internal For tests. */
export function resetVendors(): void {
  calls.length = 0;
  stagedAnswers.clear();
}

exposeControls({ vendorCalls, sendVendorEvent, stageVendorAnswer });
