import {
  createContext,
  type PropsWithChildren,
  useContext,
  useInsertionEffect,
  useLayoutEffect,
  useReducer,
  useState,
} from 'react';
import { os } from '@/platform/device/device';

/** How long iOS takes to remove a full-screen modal. Android has no need to wait for it. */
const COVER_LEAVING_MS = os === 'ios' ? 500 : 0;

/** The line of modals that want to lie directly above one screen, or above one other modal. */
function createLine() {
  const line: (() => void)[] = [];
  let shown: (() => void) | undefined;
  let freeAt = 0;
  let isCovered = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function advance() {
    clearTimeout(timer);
    const [next] = line;
    if (shown || isCovered || !next) return;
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

    /** Nobody gets a turn until the returned function is called and the cover has left. */
    cover() {
      isCovered = true;
      advance();
      return () => {
        isCovered = false;
        freeAt = Date.now() + COVER_LEAVING_MS;
        advance();
      };
    },
  };
}

const LineContext = createContext<ReturnType<typeof createLine> | undefined>(undefined);

/** Marks a screen or a modal: the modals drawn inside it take turns, and wait while a navigator's modal covers it. */
export function Presenter({ isCovered, children }: PropsWithChildren<{ isCovered?: boolean }>) {
  const [line] = useState(createLine);
  // An insertion effect, so that it runs before the modals inside ask for their turn.
  useInsertionEffect(() => (isCovered ? line.cover() : undefined), [line, isCovered]);
  return <LineContext value={line}>{children}</LineContext>;
}

/**
 * Whether a modal that wants to show may do so now, and a way to give up its turn and wait for the next. `leavingMs` is
 * how long the system takes to remove it.
 */
export function useTurn(isWanted: boolean, leavingMs: number) {
  const line = useContext(LineContext);
  const [hasTurn, setHasTurn] = useState(false);
  const [round, startRound] = useReducer((count: number) => count + 1, 0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each round joins the line anew
  useLayoutEffect(() => {
    if (!isWanted || !line) return;
    const leave = line.join(() => setHasTurn(true), leavingMs);
    return () => {
      leave();
      setHasTurn(false);
    };
  }, [line, isWanted, leavingMs, round]);

  return { hasTurn: isWanted && (hasTurn || !line), joinAgain: startRound };
}
