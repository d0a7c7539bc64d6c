interface Drag {
  axis: 'x' | 'y';
  /** Asked once the mouse has moved along the axis; false leaves the gesture to others. */
  onStart(distance: number, pressed: EventTarget | null): boolean;
  onMove(distance: number): void;
  onEnd(): void;
}

const SLOP = 6;

/** The press that a nested view has already turned into a drag. */
let claimedPress: Event | undefined;

function swallowNextClick() {
  const swallow = (event: Event) => {
    event.stopPropagation();
    event.preventDefault();
  };
  window.addEventListener('click', swallow, true);
  setTimeout(() => window.removeEventListener('click', swallow, true));
}

/** Lets the mouse stand in for a finger on `node` until `signal` aborts. A drag is not also a tap. */
export function watchMouseDrag(node: HTMLElement, drag: Drag, signal: AbortSignal): void {
  function follow(press: PointerEvent) {
    const gesture = new AbortController();
    const options = { signal: AbortSignal.any([signal, gesture.signal]) };
    let isDragging = false;

    const move = ({ clientX, clientY }: PointerEvent) => {
      const [x, y] = [clientX - press.clientX, clientY - press.clientY];
      const [along, across] = drag.axis === 'x' ? [x, y] : [y, x];
      if (!isDragging) {
        if (Math.hypot(x, y) < SLOP) return;
        isDragging =
          claimedPress !== press && Math.abs(along) > Math.abs(across) && drag.onStart(along, press.target);
        if (!isDragging) return gesture.abort();
        claimedPress = press;
      }
      window.getSelection()?.removeAllRanges();
      drag.onMove(along);
    };
    const release = () => {
      gesture.abort();
      if (!isDragging) return;
      swallowNextClick();
      drag.onEnd();
    };

    window.addEventListener('pointermove', move, options);
    window.addEventListener('pointerup', release, options);
    window.addEventListener('pointercancel', release, options);
    // The browser would carry off a copy of the picture under the mouse instead.
    window.addEventListener('dragstart', (event) => event.preventDefault(), options);
  }

  node.addEventListener(
    'pointerdown',
    (press) => {
      const isInField = press.target instanceof Element && press.target.closest('input, textarea');
      if (press.pointerType === 'mouse' && press.button === 0 && !isInField) follow(press);
    },
    { signal },
  );
}
