/*
 * Writes user actions into the vendor call log instead of measuring them. The SDK object opens
 * actions, and each action logs its own reports, child actions and leaving.
 */
import { noop } from 'es-toolkit/function/noop';
import { recordCall, recordingSdk } from '@/platform/vendors/recording';
import type { DynatraceAction, DynatraceSdk } from './types';

/** Each call is recorded with the action's name first, so that overlapping actions can be told apart. */
class RecordedAction implements DynatraceAction {
  constructor(private readonly name: string) {}

  enterAction(name: string) {
    recordCall('dynatrace', 'enterAction', this.name, name);
    // The child logs under its own name. Entering "load" from "home" logs "home", "load"; the
    // child's later calls start with "load".
    return new RecordedAction(name);
  }

  reportStringValue(key: string, value: string) {
    recordCall('dynatrace', 'reportStringValue', this.name, key, value);
  }

  reportDoubleValue(key: string, value: number) {
    recordCall('dynatrace', 'reportDoubleValue', this.name, key, value);
  }

  reportError(name: string, message: string) {
    recordCall('dynatrace', 'reportError', this.name, name, message);
  }

  leaveAction() {
    recordCall('dynatrace', 'leaveAction', this.name);
  }
}

export const Dynatrace = recordingSdk<DynatraceSdk>('dynatrace', {
  identifyUser: noop,
  enterAutoAction: (name) => new RecordedAction(name),
  enterManualAction: (name) => new RecordedAction(name),
});
