import type { Observable } from '@/platform/utils/rx';

type ExternalAction = (argument: string) => unknown;
type DataSources = Record<string, object>;

const actions = new Map<string, ExternalAction>();
const data = new Map<string, Observable<unknown>>();
const dataSources: Record<string, DataSources> = {};

/** Offers an action to engagement content, which names it. */
export function registerExternalAction(name: string, action: ExternalAction): void {
  actions.set(name, action);
}

export const getExternalAction = (name: string) => actions.get(name);

/** Offers a live value to engagement content, which names it. */
export function registerExternalData(name: string, values: Observable<unknown>): void {
  data.set(name, values);
}

/** @public For engagement content. */
export const getExternalData = (name: string) => data.get(name);

export function registerDataSources(kinds: {
  commerceDataSource: DataSources;
  reviewDataSource: DataSources;
}): void {
  Object.assign(dataSources, kinds);
}
