import type { SoftKeyboard } from './types';

/** A phone's keyboard slides away after the tap that dismissed it; at once, the layout would move under the mouse. */
const SLIDE_MS = 250;

function focusedField(): HTMLElement | undefined {
  const element = document.activeElement;
  const isField =
    element instanceof HTMLElement && element.matches('textarea, input:not([type=checkbox], [type=radio])');
  return isField ? element : undefined;
}

/** The keyboard counts as shown while a text field has the focus. */
export const keyboard: SoftKeyboard = {
  dismiss: () => focusedField()?.blur(),
  onVisibilityChange(listener) {
    const subscription = new AbortController();
    let wasVisible = false;
    let timer: number | undefined;

    const report = () => {
      const isVisible = focusedField() !== undefined;
      if (isVisible !== wasVisible) listener(isVisible);
      wasVisible = isVisible;
    };
    const reportSoon = () => {
      window.clearTimeout(timer);
      timer = window.setTimeout(report, SLIDE_MS);
    };
    document.addEventListener('focusin', reportSoon, { signal: subscription.signal });
    document.addEventListener('focusout', reportSoon, { signal: subscription.signal });
    reportSoon();

    return () => {
      subscription.abort();
      window.clearTimeout(timer);
    };
  },
};
