import type { Ref } from 'react';
import type { ImageRequireSource, StyleProp, ViewStyle } from 'react-native';
import type { MapStyleElement } from 'react-native-maps';
import type { Coordinates } from '@/platform/location/types';

/** A centre, and the degrees that are in view around it. */
export interface Region extends Coordinates {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapMarker {
  key: string;
  coordinate: Coordinates;
  /** What a screen reader says. */
  label: string;
  /** A pin whose tip is at the middle of its bottom edge. */
  icon: ImageRequireSource;
  /** iOS draws a pin of its own in this colour. */
  color: string;
  /** Drawn over its neighbours where the map is the app's own. */
  isActive: boolean;
  onPress?(): void;
}

export interface MapHandle {
  animateToRegion(region: Region): void;
}

export interface MapViewProps {
  ref?: Ref<MapHandle>;
  /** The map goes there each time it changes. */
  region: Region;
  markers: MapMarker[];
  /** Only Google's map can be styled. */
  customMapStyle?: MapStyleElement[];
  style?: StyleProp<ViewStyle>;
}
