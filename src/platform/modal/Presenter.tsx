import { createContext, type PropsWithChildren, useContext, useLayoutEffect, useMemo, useState } from 'react';
import { keyboard } from '@/platform/keyboard/keyboard';
import { useIsInView } from '@/platform/navigation/InViewContext';

/** The line of modals that want to lie directly above one screen, or above one other modal. */
function createLine() {
  const line: (() => void)[] = [];

  /** Calls `onTurn` once the way is free. The returned function gives up the turn, or the place in line. */
  return function join(onTurn: () => void) {
    if (line.push(onTurn) === 1) onTurn();
    return () => {
      const [first] = line;
      line.splice(line.indexOf(onTurn), 1);
      if (first === onTurn) line[0]?.();
    };
  };
}

const PresenterContext = createContext({ join: createLine(), isCovered: false });

/** Marks a screen or a modal: the modals drawn inside it take turns, and wait while it is covered or not up yet. */
export function Presenter({ isCovered = false, children }: PropsWithChildren<{ isCovered?: boolean }>) {
  const [join] = useState(createLine);
  const isHidden = useContext(PresenterContext).isCovered || isCovered;
  const presenter = useMemo(() => ({ join, isCovered: isHidden }), [join, isHidden]);
  return <PresenterContext value={presenter}>{children}</PresenterContext>;
}

/** Whether a modal may show. Once it does, it keeps its turn until it closes, wherever the shopper goes. */
export function useTurn(isWanted: boolean): boolean {
  const { join, isCovered } = useContext(PresenterContext);
  const isInView = useIsInView();
  const [hasTurn, setHasTurn] = useState(false);
  const isInLine = isWanted && (hasTurn || (isInView && !isCovered));

  useLayoutEffect(() => {
    if (!isInLine) return;
    const leave = join(() => {
      // It would stand over the modal.
      keyboard.dismiss();
      setHasTurn(true);
    });
    return () => {
      leave();
      setHasTurn(false);
    };
  }, [join, isInLine]);

  return isWanted && hasTurn;
}
