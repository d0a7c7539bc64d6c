import mapValues from 'lodash/mapValues';
import type { ImageRequireSource } from 'react-native';

/**
 * A table of bundled images. Each is looked up when it is first drawn: there are hundreds, and the first screen needs few.
 * The files hold three pixels per point and say so nowhere, so always draw one with a width and a height.
 */
export const imageSet = <Name extends string>(images: Record<Name, () => ImageRequireSource>) =>
  Object.defineProperties(
    {},
    mapValues(images, (get) => ({ enumerable: true, get })),
  ) as Readonly<Record<Name, ImageRequireSource>>;
