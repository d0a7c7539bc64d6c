/*
 * Draws a map from plain views: streets, a halo in the middle and a pin for each marker. The
 * region and the measured size go to placePins, which returns the point of each pin's tip, and the
 * pins are laid over the streets at those points. A new size or region places them all again.
 */
import { sortBy } from 'es-toolkit/array/sortBy';
import { useImperativeHandle, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import type { MapViewProps } from '@/platform/map/types';
import { PIN, placePins } from './placePins';
import { Streets } from './Streets';

const HALO = 56;

/** Stands in where there is no map service: true markers on imagined streets. */
export function SchematicMap({ ref, region, markers, style }: MapViewProps) {
  const { width } = useWindowDimensions();
  // Until the first layout the map is taken for a square as wide as the window.
  const [size, setSize] = useState({ width, height: width });
  // It cannot be dragged, so it is always at its region already.
  useImperativeHandle(ref, () => ({ animateToRegion() {} }), []);

  // False sorts before true, so active markers come first. A pin steps aside only for earlier
  // ones, so the first active marker keeps its true place.
  const activeFirst = sortBy(markers, [({ isActive }) => !isActive]);
  // In a steady order, so that a pressed pin keeps the focus.
  const pins = sortBy(placePins(activeFirst, region, size), ['key']);

  return (
    <View
      role="group"
      aria-label="Map"
      // A hidden screen reports no size.
      onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setSize(layout)}
      style={[styles.map, style]}
    >
      <Streets seed={region.latitude + region.longitude} />
      <View style={styles.halo} />
      {pins.map(({ key, label, icon, isActive, onPress, x, y }) => {
        // A marker without onPress is an image to a screen reader, not a button.
        const Pin = onPress ? Pressable : View;
        return (
          <Pin
            key={key}
            accessible
            role={onPress ? 'button' : 'img'}
            aria-label={label}
            {...(onPress && { onPress: () => onPress() })}
            style={[styles.pin, { left: x, top: y }, isActive && styles.active]}
          >
            <Image source={icon} style={PIN} />
          </Pin>
        );
      })}
      <Text style={styles.legend}>Schematic map</Text>
    </View>
  );
}

/**
 * Negative margins do the centring: -28 puts the halo's middle on the map's middle, and -13 and
 * -32 put the middle of a pin's bottom edge on its point.
 */
const styles = StyleSheet.create({
  map: { overflow: 'hidden' },
  halo: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: HALO,
    height: HALO,
    margin: -HALO / 2,
    borderRadius: HALO / 2,
    borderWidth: 1,
    borderColor: 'rgba(4, 30, 58, 0.18)',
    backgroundColor: 'rgba(4, 30, 58, 0.07)',
  },
  pin: { position: 'absolute', marginLeft: -PIN.width / 2, marginTop: -PIN.height },
  active: { zIndex: 1 },
  legend: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    paddingHorizontal: 6,
    paddingVertical: 2,
    fontSize: 9,
    color: '#616161',
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
});
