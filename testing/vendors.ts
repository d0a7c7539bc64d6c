import { vendorCalls } from '@/platform/vendors/recording';

/** The arguments of each call of one SDK method, oldest first. */
export const sentTo = (vendor: string, method: string) => vendorCalls(vendor, method).map(({ args }) => args);

/** Every call of an SDK as `[method, ...arguments]`, oldest first. */
export const callsTo = (vendor: string) => vendorCalls(vendor).map(({ method, args }) => [method, ...args]);

/** The actions and states sent to Adobe, or only those of one name. */
export const adobeHits = (hitName?: string) =>
  vendorCalls('adobe')
    .filter(({ method }) => method === 'trackAction' || method === 'trackState')
    .map(({ method, args: [name, data] }) => ({ type: method, name, data }))
    .filter(({ name }) => hitName === undefined || name === hitName);
