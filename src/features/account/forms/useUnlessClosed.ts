import { useEffect, useRef } from 'react';

/** For the step after a save: a shopper who has gone back meanwhile must not be moved by its late answer. */
export function useUnlessClosed(step: () => void): () => void {
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  return () => {
    if (isOpen.current) step();
  };
}
