import type { Destination } from './destination';

export const toAccount = (): Destination => ['/account'];

export const toContactUs = (): Destination => ['/account/contact'];
