import type { APIResult } from '@/state/types';

declare const payload: unique symbol;

/** An action's type text. `Payload` exists for the compiler only: it types the handlers of the action. */
export type ActionType<Payload = unknown> = string & { readonly [payload]?: Payload };

export interface AsyncActionTypes<Done = unknown> {
  start: ActionType;
  done: ActionType<Done>;
  fail: ActionType;
}

export interface StoreAction {
  type: string;
  value?: unknown;
  error?: unknown;
  /** The entry of a field that holds one result for each id. */
  id?: string;
  /** What the shopper has changed themselves, by ids. The value may tell of more. */
  about?: string[];
}

/** Gives a changed copy of the slice, or the slice itself when nothing changes. */
export type Handler<State, Payload = unknown> = (state: State, action: StoreAction & Payload) => State;

export type HandlerEntry<State> = readonly [type: string, handler: Handler<State>];

/** A slice whose field `Key` holds a result. */
export type WithResult<Key extends string> = Partial<Record<Key, Partial<APIResult<unknown>>>>;

/** A slice whose field `Key` holds one result for each id. */
export type WithResults<Key extends string> = Record<Key, Record<string, APIResult<unknown>>>;
