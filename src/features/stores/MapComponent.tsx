/*
 * Draws a map centred on one store, with markers for a given list or for that store alone. The
 * region and the markers both take their positions from `coordinatesOf`, so a store that lacks
 * either coordinate is left off, and an active store without them leaves no map at all.
 */
import { type Ref, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import type { NormalizedStore } from '@/commerce/records/store';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { mapStyle } from '@/foundation/theme/mapStyle';
import { palette } from '@/foundation/theme/palette';
import type { Coordinates } from '@/platform/location/types';
import { MapView } from '@/platform/map/MapView';
import type { MapHandle, MapMarker, Region } from '@/platform/map/types';

const SPAN_DEGREES = 0.02;

/**
 * Compares with undefined instead of testing for a falsy value, so a latitude or longitude of 0 is
 * still a valid position.
 */
export const coordinatesOf = ({ latitude, longitude }: Partial<Coordinates>): Coordinates | undefined =>
  latitude === undefined || longitude === undefined ? undefined : { latitude, longitude };

export function regionAround(store: Partial<Coordinates>): Region | undefined {
  const centre = coordinatesOf(store);
  return centre && { ...centre, latitudeDelta: SPAN_DEGREES, longitudeDelta: SPAN_DEGREES };
}

interface Props {
  ref?: Ref<MapHandle>;
  activeStore: NormalizedStore;
  /** Without any, the active store alone is marked. */
  markerArray?: NormalizedStore[];
  onMarkerPress?: (store: NormalizedStore) => void;
}

/** The map around the active store. A store without coordinates has none. */
export function MapComponent({ ref, activeStore, markerArray, onMarkerPress }: Props) {
  // Keeps the same region object while `activeStore` is the same, so a render for another reason
  // does not hand the map a new region.
  const region = useMemo(() => regionAround(activeStore), [activeStore]);
  if (!region) return null;

  // An empty list counts as none. Returning `[]` drops a store from the result: three stores of
  // which one has no longitude give two markers.
  const markers = (markerArray?.length ? markerArray : [activeStore]).flatMap((store): MapMarker[] => {
    const coordinate = coordinatesOf(store);
    if (!coordinate) return [];
    // Compared by id, since the list may hold another object for the same store.
    const isActive = store.id === activeStore.id;
    return [
      {
        key: `${store.id}_${store.longitude}_${store.latitude}`,
        coordinate,
        label: store.name,
        icon: isActive ? assetsImages.activeMarker : assetsImages.mapMarker,
        color: isActive ? palette.buttonPrimary : palette.iconInactive,
        isActive,
        onPress: onMarkerPress && (() => onMarkerPress(store)),
      },
    ];
  });

  return <MapView ref={ref} region={region} markers={markers} customMapStyle={mapStyle} style={styles.map} />;
}

const styles = StyleSheet.create({ map: { width: '100%', height: 375 } });
