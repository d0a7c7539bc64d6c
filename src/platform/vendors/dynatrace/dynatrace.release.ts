import { ignored } from '@/platform/vendors/unlinked';
import type { DynatraceAction, DynatraceSdk } from './types';

// A class, like the SDK's own actions: route data is checked for `enterAction` on the prototype.
class UnmeasuredAction implements DynatraceAction {
  reportStringValue = ignored;
  reportDoubleValue = ignored;
  reportError = ignored;
  leaveAction = ignored;

  enterAction() {
    return this;
  }
}

export const Dynatrace: DynatraceSdk = {
  identifyUser: ignored,
  enterAutoAction: () => new UnmeasuredAction(),
  enterManualAction: () => new UnmeasuredAction(),
};
