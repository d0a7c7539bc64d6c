import { createContext, type PropsWithChildren, useContext, useLayoutEffect, useState } from 'react';

/** The line of modals that want to lie directly above one screen, or above one other modal. */
function createLine() {
  const line: (() => void)[] = [];
  let shown: (() => void) | undefined;
  let freeAt = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function advance() {
    clearTimeout(timer);
    const [next] = line;
    if (shown || !next) return;
    const show = () => {
      shown = next;
      next();
    };
    const wait = freeAt - Date.now();
    if (wait > 0) timer = setTimeout(show, wait);
    else show();
  }

  return {
    /** Calls `onTurn` once the way is free. The returned function gives up the turn, or the place in line. */
    join(onTurn: () => void, leavingMs: number) {
      line.push(onTurn);
      advance();
      return () => {
        line.splice(line.indexOf(onTurn), 1);
        if (shown === onTurn) {
          shown = undefined;
          freeAt = Date.now() + leavingMs;
        }
        advance();
      };
    },
  };
}

const LineContext = createContext<ReturnType<typeof createLine> | undefined>(undefined);

/** Marks a screen or a modal: the modals drawn inside it take turns. */
export function Presenter({ children }: PropsWithChildren) {
  const [line] = useState(createLine);
  return <LineContext value={line}>{children}</LineContext>;
}

/** Whether a modal that wants to show may do so now. `leavingMs` is how long the system takes to remove it. */
export function useTurn(isWanted: boolean, leavingMs: number): boolean {
  const line = useContext(LineContext);
  const [hasTurn, setHasTurn] = useState(false);

  useLayoutEffect(() => {
    if (!isWanted || !line) return;
    const leave = line.join(() => setHasTurn(true), leavingMs);
    return () => {
      leave();
      setHasTurn(false);
    };
  }, [line, isWanted, leavingMs]);

  return isWanted && (hasTurn || !line);
}
