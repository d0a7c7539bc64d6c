/*
 * Speaks messages by adding paragraphs to one hidden log region, which is made at the first
 * message and shared by later ones.
 */
import { noop } from 'es-toolkit/function/noop';

const UNTIL_READ_MS = 5000;

let region: HTMLElement | undefined;

function createRegion() {
  const element = document.createElement('div');
  element.setAttribute('role', 'log');
  // Clipped from sight, not taken out with display none, which would keep it from screen readers
  // as well.
  Object.assign(element.style, {
    position: 'fixed',
    width: '1px',
    height: '1px',
    overflow: 'hidden',
    clipPath: 'inset(50%)',
  });
  return document.body.appendChild(element);
}

/** Browsers say what is added to a log, one line after the other. */
export function announce(message: string): void {
  region ??= createRegion();
  const line = document.createElement('p');
  line.textContent = message;
  region.append(line);
  setTimeout(() => line.remove(), UNTIL_READ_MS);
}

export const announceShown: (message: string) => void = noop;
