import { useContext } from 'react';
import { Navigation } from './Navigation';
import { ScreenIdContext } from './ScreenIdContext';

/** Gives a test for the end of a wait: whether the caller's screen is no more, where it would say how that ended. */
export function useHasClosed(): () => boolean {
  const screenId = useContext(ScreenIdContext);
  return () => screenId !== '' && !Navigation.getProps(screenId);
}
