import { useWhileInView } from './useWhileInView';

/**
 * For what a screen does unasked, such as leading on to another: `act` runs once there is something `due` and the screen is in
 * view. A shopper who is elsewhere is not disturbed, and finds it done on coming back.
 */
export function useWhenInView(due: unknown, act: () => unknown): void {
  useWhileInView(due, () => void act());
}
