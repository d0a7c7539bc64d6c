import type { Guard, GuardClass, MatchContext, RouteRecord } from './types';

// Guards may ask the backend, so each path is asked about once for the life of the process.
const verdicts = new Map<string, boolean>();

const isGuardClass = (guard: Guard): guard is GuardClass => typeof guard.prototype?.activate === 'function';

export async function guardRoute({ canActivate }: RouteRecord, context: MatchContext): Promise<boolean> {
  if (!canActivate) return true;
  if (isGuardClass(canActivate)) return new canActivate(context).activate();

  const key = context.path.slice(1);
  if (!key) return false;
  const known = verdicts.get(key);
  if (known !== undefined) return known;

  const verdict = await canActivate(context);
  if (verdict !== undefined) verdicts.set(key, verdict);
  return Boolean(verdict);
}
