import type { ImageRequireSource } from 'react-native';

/**
 * Gives a table of bundled images its type. The files hold three pixels per point and say so nowhere,
 * so always draw one with a width and a height.
 */
export const imageSet = <Name extends string>(
  images: Record<Name, ImageRequireSource>,
): Readonly<Record<Name, ImageRequireSource>> => images;
