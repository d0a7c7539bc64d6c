import { useContext } from 'react';
import type { Destination } from '@/foundation/destinations/destination';
import { ScreenIdContext } from '@/platform/navigation/ScreenIdContext';
import { useNavigator } from './useNavigator';

/** Gives the function that opens a screen over the caller's own, wherever that lies by then. */
export function useOpenOver() {
  const screenId = useContext(ScreenIdContext);
  const { openOver } = useNavigator();
  return (...destination: Destination): Promise<boolean> => openOver(screenId, ...destination);
}
