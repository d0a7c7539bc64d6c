/*
 * Gives the screen either the route's data, with its known fields checked, or an empty object.
 * Empty fields are dropped before the check, and the screen's other hooks work from the result.
 */
import { omitBy } from 'es-toolkit/object/omitBy';
import { isBoolean } from 'es-toolkit/predicate/isBoolean';
import { isFunction } from 'es-toolkit/predicate/isFunction';
import { isNil } from 'es-toolkit/predicate/isNil';
import { isString } from 'es-toolkit/predicate/isString';
import { useMemo } from 'react';
import type { WebViewRouteData } from '@/foundation/destinations/web';
import { isObject } from '@/foundation/utils/emptiness';
import { useRouteData } from '@/framework/navigator/routeHooks';

/**
 * `Reflect.get` throws on a value that is not an object, so that is tested first.
 */
const has = (value: unknown, field: string, isValid: (member: unknown) => boolean) =>
  isObject(value) && isValid(Reflect.get(value, field));

// Headers of the wrong form are only left out, when the request is made.
const FIELD_CHECKS: Record<Exclude<keyof WebViewRouteData, 'headers'>, (value: unknown) => boolean> = {
  uri: isString,
  html: isString,
  title: isString,
  // Even "GET" is ill-formed here and costs the opener its other fields.
  method: (value) => value === 'POST',
  showNav: isBoolean,
  injectedJavaScript: isString,
  injectedJavaScriptBeforeContentLoad: isString,
  storefrontScript: isFunction,
  onMessage: isFunction,
  onError: isFunction,
  onLoadWithRequest: isFunction,
  startInLoadingState: isBoolean,
  androidExchangeOrderView: isBoolean,
  basicAuthCredential: (value) => has(value, 'username', isString) && has(value, 'password', isString),
  // Only the method that `usePageLoading` calls is asked for.
  dynatraceAction: (value) => has(value, 'leaveAction', isFunction),
};

/**
 * Goes through the known fields and not through the data, so a missing field passes and an unknown
 * one is ignored.
 */
const isWellFormed = (data: WebViewRouteData) =>
  Object.entries(FIELD_CHECKS).every(([field, isValid]) => !(field in data) || has(data, field, isValid));

/** Any path can land here with data meant for another screen: one ill-formed field discards it all. */
export function useRouteInfo(): WebViewRouteData {
  const data = useRouteData<WebViewRouteData>();
  return useMemo(() => {
    // Null must go before the check. Otherwise `{ title: 'Privacy', uri: null }` would fail on the
    // address and lose its title.
    const given = omitBy(data, isNil);
    return isWellFormed(given) ? given : {};
  }, [data]);
}
