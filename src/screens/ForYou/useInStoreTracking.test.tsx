/*
 * Counts the geofencing calls that a quick run of app states leads to. A bare component mounts the
 * hook, an emitter takes the place of appState.onChange, and the permission answers are mocked as
 * granted. The counts are read once the pending answers have settled.
 */
import { act } from '@testing-library/react-native';
import { appState } from '@/platform/appState/appState';
import type { AppStateStatus } from '@/platform/appState/types';
import { createEmitter } from '@/platform/events/createEmitter';
import { permissions } from '@/platform/permissions/permissions';
import { geofencing } from '@/platform/vendors/geofencing/geofencing';
import { renderWithApp } from '@/testing/renderWithApp';
import { useInStoreTracking } from './useInStoreTracking';

function Tracker() {
  useInStoreTracking();
  return null;
}

afterEach(() => jest.restoreAllMocks());

// In the last case 'inactive' and 'background' stop tracking once apiece, giving 2 stops. The
// start asked for by 'active' is dropped, because current() already answers 'background' when the
// permission answer arrives.
test.each<[AppStateStatus[], { stops: number; starts: number; checks: number }]>([
  [['inactive', 'active'], { stops: 1, starts: 1, checks: 0 }],
  [['background', 'active'], { stops: 1, starts: 1, checks: 1 }],
  [['inactive', 'active', 'background'], { stops: 2, starts: 0, checks: 0 }],
])('going quickly through %j makes the calls %j', async (states, calls) => {
  const changes = createEmitter<AppStateStatus>();
  const current = jest.spyOn(appState, 'current').mockReturnValue('active');
  jest.spyOn(appState, 'onChange').mockImplementation(changes.subscribe);
  jest.spyOn(permissions, 'check').mockResolvedValue('granted');
  jest.spyOn(geofencing, 'getPermissionsStatus').mockResolvedValue('GRANTED_FOREGROUND');
  const stop = jest.spyOn(geofencing, 'stopTracking');
  const start = jest.spyOn(geofencing, 'startTrackingResponsive');
  const check = jest.spyOn(geofencing, 'trackOnce');
  renderWithApp(<Tracker />);

  // Nothing is awaited inside the loop, so the whole run is emitted before a pending permission
  // answer can resume.
  await act(async () => {
    for (const state of states) {
      current.mockReturnValue(state);
      changes.emit(state);
    }
  });

  expect(stop).toHaveBeenCalledTimes(calls.stops);
  expect(start).toHaveBeenCalledTimes(calls.starts);
  expect(check).toHaveBeenCalledTimes(calls.checks);
});
