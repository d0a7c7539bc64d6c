import { useEffect } from 'react';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import type { DynatraceAction } from '@/platform/vendors/dynatrace/types';

export const enterSignInAction = () => Dynatrace.enterManualAction('Touch on Sign In');

export const enterCreateAccountAction = () => Dynatrace.enterManualAction('Touch on Create Account');

/** Runs a step inside a monitoring action of that name. */
export function monitored(name: string, step?: () => unknown): void {
  const action = Dynatrace.enterManualAction(name);
  step?.();
  action.leaveAction();
}

/** Ends the action that an opener started to measure how long its form takes to show. */
export function useLeaveAction(action: DynatraceAction | undefined): void {
  useEffect(() => {
    action?.leaveAction();
  }, [action]);
}
