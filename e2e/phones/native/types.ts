import type { Sandbox } from '@/sandbox/createSandbox';
import type { Clock } from './Clock';

type OS = 'ios' | 'android';

/** The members of a native module that matter. Any other function of it does nothing. */
export type NativeModule = Record<string, unknown>;

/** What the fakes of one phone share. */
export interface Hardware {
  os: OS;
  clock: Clock;
  shop: Sandbox & { origin: string };
  storage: Map<string, string>;
  /** By keychain service, "/" and item name. */
  keychain: Map<string, string>;
  /** What a release build has compiled in. */
  settings?: object;
  /** Fails the run. */
  report(problem: string): void;
  /** Sends a device event to the app. */
  emit(name: string, payload: object): void;
}
