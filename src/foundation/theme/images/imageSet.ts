import type { ImageRequireSource } from 'react-native';

/**
 * A table of bundled images. Each is looked up when it is first drawn: there are hundreds, and the first screen needs few.
 * The files hold three pixels per point and say so nowhere, so always draw one with a width and a height.
 */
export const imageSet = <Name extends string>(images: Record<Name, () => ImageRequireSource>) =>
  new Proxy<object>(images, { get: (_, name: string) => images[name as Name]?.() }) as Readonly<
    Record<Name, ImageRequireSource>
  >;
