/*
 * Compares the patterns of the end-to-end samples with the paths of the app's routes.
 */
import { routeSamples } from '@/e2e/support/routeSamples';
import { flattenRoutes } from '@/framework/router/buildPath';
import { routes } from './routes';

test('the journeys that open every route know each one', () => {
  const known = routeSamples('qm').map(({ pattern }) => pattern);
  // The record without a path counts as `*`.
  expect(new Set(known)).toEqual(new Set(flattenRoutes(routes).map(({ path = '*' }) => path)));
});
