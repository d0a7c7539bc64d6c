import { createContext, useContext, useEffect } from 'react';
import { LoopingSpinner, type LoopingSpinnerProps } from './LoopingSpinner';

/**
 * Keeps the frame's loader turning until what it returns is called. While the loader covers the page it turns anyway, and
 * there is nothing to return. A frame whose loader has gone gives none.
 */
export const HoldLoaderContext = createContext<(() => undefined | (() => void)) | undefined>(undefined);

/** Stands in for a page's content while that loads. The loader that the page opened with turns on, if it is still there. */
export function PageSpinner(props: LoopingSpinnerProps) {
  const holdLoader = useContext(HoldLoaderContext);
  // Not before the content is painted: a change of state by then would have all of its effects run first.
  useEffect(() => holdLoader?.(), [holdLoader]);
  return <LoopingSpinner {...props} isUnseen={holdLoader !== undefined} />;
}
