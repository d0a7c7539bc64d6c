import type { ImageStyle } from 'react-native';

/** For a picture that takes no room until it can be loaded. It keeps its size, as iOS loads nothing into a view without one. */
export const awaited: ImageStyle = { position: 'absolute', opacity: 0, zIndex: -1 };
