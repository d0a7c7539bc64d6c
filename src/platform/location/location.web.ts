import { permissions } from '@/platform/permissions/permissions';
import { exposeControls } from '@/platform/simulator/exposeControls';
import { LOWER_MANHATTAN, type Place, simulatedLocation } from './simulatedLocation';

// Not the browser's real position: the sandbox's stores are all in a few American cities.
let place = LOWER_MANHATTAN;

exposeControls({
  moveTo(next: Place) {
    place = next;
  },
});

export const location = simulatedLocation(permissions, () => place);
