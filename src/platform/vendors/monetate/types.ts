/**
 * Describes a personalization client: contexts are reported by event type, and decisions are
 * requested by action type.
 */
export enum EventTypes {
  ContextCart = 'ContextCart',
  ContextPageView = 'ContextPageView',
  ContextPurchase = 'ContextPurchase',
}

export enum ActionTypes {
  OmniChannelJson = 'OmniChannelJson',
}

export interface MonetateAccount {
  domain: string;
  name: string;
  instance: string;
  shortname: string;
}

export interface MonetateUser {
  deviceId: string;
  monetateId: string;
}

/**
 * Both the action list and each action's `json` may be absent, so readers must check for them.
 */
interface MonetateDecision {
  actions?: { json?: Record<string, unknown> }[];
}

/**
 * Reporting and fetching are asynchronous; adding an event returns at once.
 */
export interface MonetateClient {
  report(type: EventTypes, context: object): Promise<void>;
  /** Keeps a context for the next decision request. */
  addEvent(type: EventTypes, context: object): void;
  getActionsData(types: ActionTypes[], includeReporting: boolean): Promise<MonetateDecision[]>;
}
