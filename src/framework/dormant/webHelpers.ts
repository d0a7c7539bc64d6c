import { noop } from 'es-toolkit/function/noop';

// The phone's forms of what a page shell asks of a web page: there is no style sheet and no page to hold still.
export const CreateWebStyles = <Styles extends object>(styles: Styles): Styles => styles;
export const lockScroll: () => void = noop;
export const unlockScroll: () => void = noop;
