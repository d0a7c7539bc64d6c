import { createContext, type PropsWithChildren, useContext, useEffect, useState } from 'react';
import { createEmitter, type Emitter } from '@/platform/events/createEmitter';
import { useLatest } from '@/platform/utils/useLatest';

interface Place {
  isInView: () => boolean;
  /** Told after each time that the place is covered or comes into view. */
  changes: Emitter<boolean>;
}

const FlagContext = createContext(true);
const PlaceContext = createContext<Place>({ isInView: () => true, changes: createEmitter() });

/** Provided by every screen. A part of a screen that hides its own pages provides it again. */
export function InViewContext({ value, children }: PropsWithChildren<{ value: boolean }>) {
  const latest = useLatest(value);
  const [place] = useState(() => ({
    isInView: () => latest.current,
    changes: createEmitter<boolean>(),
  }));
  useEffect(() => place.changes.emit(value), [place, value]);

  return (
    <PlaceContext value={place}>
      <FlagContext value={value}>{children}</FlagContext>
    </PlaceContext>
  );
}

/**
 * False while the caller's screen is covered or on another tab. It draws the caller anew each time, so it is for what then
 * looks different. What only acts takes `useWhileInView`, `useWhenInView` or `usePlace`.
 */
export const useIsInView = (): boolean => useContext(FlagContext);

/** For whoever asks only when something has happened. */
export const usePlace = (): Place => useContext(PlaceContext);
