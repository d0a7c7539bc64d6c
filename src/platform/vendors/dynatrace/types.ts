/** An open user action. It may be handed to another screen, which leaves it. */
export interface DynatraceAction {
  enterAction(name: string): DynatraceAction;
  reportStringValue(key: string, value: string): void;
  reportDoubleValue(key: string, value: number): void;
  reportError(name: string, message: string): void;
  leaveAction(): void;
}

export interface DynatraceSdk {
  /** An empty id names nobody. */
  identifyUser(userId: string): void;
  enterAutoAction(name: string): DynatraceAction;
  enterManualAction(name: string): DynatraceAction;
}
