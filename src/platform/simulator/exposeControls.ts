/** Only a browser has a console or a journey to hand controls to. */
export function exposeControls(_controls: object): void {}
