const simulator = {};
Object.assign(window, { simulator });

/** Adds to `window.simulator`, through which journeys and developers play the phone's side. */
export function exposeControls(controls: object): void {
  Object.assign(simulator, controls);
}
