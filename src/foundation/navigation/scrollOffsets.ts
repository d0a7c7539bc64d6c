import { isEqual } from '@/foundation/utils/isEqual';
import { distinctUntilChanged, Subject, scan, shareReplay } from '@/platform/utils/rx';

/** The key of offsets that are published without a path. */
export const UNDEFINED = Symbol('no path');

type Offsets = ReadonlyMap<string | typeof UNDEFINED, number>;

/** Where a listing publishes how far it has scrolled. */
export const eventEmitter = new Subject<{ path?: string; offset: number }>();

/** The latest offset of every path, replayed to whoever subscribes late. */
export const replaySubject = eventEmitter.pipe(
  scan(
    (offsets: Offsets, { path, offset }): Offsets => new Map(offsets).set(path ?? UNDEFINED, offset),
    new Map(),
  ),
  distinctUntilChanged<Offsets>(isEqual),
  shareReplay(1),
);
