/*
 * Looks up four action names and hands them to the navigation by tab id.
 */
import { keys, string } from '@/foundation/i18n/i18n';
import { ComponentIdKeys } from '@/foundation/navigation/ComponentIdKeys';
import { Navigation } from '@/platform/navigation/Navigation';

/**
 * The ids belong to one brand's tabs; its stores tab has no entry.
 */
const actionNames = [
  [ComponentIdKeys.FOR_YOU_TAB, keys.dtCustomActions.forYou],
  [ComponentIdKeys.SHOP_TAB, keys.dtCustomActions.shop],
  [ComponentIdKeys.DISCOVER_TAB, keys.dtCustomActions.discover],
  [ComponentIdKeys.QM_ACCOUNT_TAB, keys.dtCustomActions.account],
] as const;

/** Gives the performance monitor its names for touches on the tabs. */
export function registerDynatraceTabPressEvent(): void {
  // The text is looked up at the call, not at module load.
  for (const [id, key] of actionNames) Navigation.updateProps(id, { dtActionName: string(key) });
}
