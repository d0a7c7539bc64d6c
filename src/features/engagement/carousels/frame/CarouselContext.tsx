/*
 * Shares a carousel's position and header colour with its descendants through React context;
 * readers outside a provider get item 1 of 0.
 */
import { createContext, type PropsWithChildren, useContext, useMemo } from 'react';

interface CarouselState {
  /** Counted from 1. */
  currentItem: number;
  totalItems: number;
  headerColor?: string;
}

const CarouselContext = createContext<CarouselState>({ currentItem: 1, totalItems: 0 });

/** Tells a carousel's header, indicator and tabs where it stands. */
export function CarouselProvider({
  children,
  currentItem,
  totalItems,
  headerColor,
}: PropsWithChildren<CarouselState>) {
  // Keeps the same object until a value changes, so a mere re-render of the provider does not
  // re-render its readers.
  const state = useMemo(
    () => ({ currentItem, totalItems, headerColor }),
    [currentItem, totalItems, headerColor],
  );
  return <CarouselContext value={state}>{children}</CarouselContext>;
}

export const useCarouselContext = (): CarouselState => useContext(CarouselContext);
