/*
 * Visits the routes whose screen is still the `developerTools` placeholder.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { pendingScreen } from '@/foundation/pending/pendingScreen';
import { flattenRoutes, isCollection } from '@/framework/router/buildPath';
import { launchApp } from '@/testing/launchApp';
import { routes } from './routes';

const tabPaths = routes.filter(isCollection).map(({ initialPath }) => `/${initialPath}`);
/**
 * Comparing functions works only if `pendingScreen` returns the same one for the same name.
 * Parameters become 1, so `/discover/:id` is opened as `/discover/1`.
 */
const pendingPaths = flattenRoutes(routes).flatMap(({ route, path = '' }) =>
  route.loadComponent === pendingScreen('developerTools') && !tabPaths.includes(path)
    ? path.replace(/:\w+\??/g, '1')
    : [],
);

test('every screen that is not built yet says so and has one way back', async () => {
  const { navigator } = await launchApp();
  // With an empty list the loop would check nothing and still pass.
  expect(pendingPaths).not.toHaveLength(0);

  for (const path of pendingPaths) {
    // Without a `StoreID`, `Stores-Details` would not open.
    await act(() => navigator.push(`${path}?StoreID=1`));
    expect(screen.getByText('Not available')).toBeOnTheScreen();
    await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Back' })));
    // The path stands on both sides so that a failure names it.
    expect([path, navigator.location.pathname]).toEqual([path, '/for-you']);
  }
}, 60_000);
