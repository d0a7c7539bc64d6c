import { clamp } from 'es-toolkit/math/clamp';

/** What is needed of a page's element. */
interface Scrollable {
  scrollLeft: number;
  style: { scrollSnapType: string };
}

const smoothStep = (x: number) => x * x * (3 - 2 * x);

/** Eases an element's horizontal scroll to `target`. Ends early at the element's end, or when the user scrolls. */
export function animatedScrollTo(element: Scrollable, target: number, duration: number): Promise<void> {
  const [to, milliseconds] = [Math.round(target), Math.round(duration)];
  if (milliseconds < 0) return Promise.reject(new Error('bad duration'));
  if (milliseconds === 0) {
    element.scrollLeft = to;
    return Promise.resolve();
  }

  const start = Date.now();
  const from = element.scrollLeft;
  // Snapping would pull every step back to a snap point.
  const { scrollSnapType } = element.style;
  element.style.scrollSnapType = 'none';

  return new Promise((resolve) => {
    const finish = () => {
      element.style.scrollSnapType = scrollSnapType;
      resolve();
    };

    const step = (lastSeen: number) => {
      if (element.scrollLeft !== lastSeen) return finish();
      const progress = clamp((Date.now() - start) / milliseconds, 0, 1);
      const position = Math.round(from + (to - from) * smoothStep(progress));
      element.scrollLeft = position;

      const reached = element.scrollLeft;
      const isStuck = reached === lastSeen && reached !== position;
      if (progress === 1 || isStuck) finish();
      else requestAnimationFrame(() => step(reached));
    };
    requestAnimationFrame(() => step(from));
  });
}
