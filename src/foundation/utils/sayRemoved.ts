import { keys, string } from '@/foundation/i18n/i18n';
import { announce } from '@/platform/accessibility/announce';

/** Where a row goes at a press, a screen reader goes on with the next one, as if nothing had happened. */
export const sayRemoved = (name = ''): void =>
  announce(string(keys.accessibilityLabels.removed, { value: name }));
