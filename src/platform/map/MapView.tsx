import { useImperativeHandle, useRef } from 'react';
import NativeMap, { Marker, PROVIDER_GOOGLE } from 'react-native-maps';
import { buildSettings } from '@/platform/buildSettings/buildSettings';
import { os } from '@/platform/device/device';
import { SchematicMap } from './schematic/SchematicMap';
import type { MapViewProps } from './types';

const hasGoogleKey = Boolean(buildSettings[os === 'ios' ? 'GOOGLE_MAPS_IOS_KEY' : 'GOOGLE_MAPS_ANDROID_KEY']);

function StreetMap({ ref, markers, ...props }: MapViewProps) {
  const map = useRef<NativeMap>(null);
  useImperativeHandle(ref, () => ({ animateToRegion: (region) => map.current?.animateToRegion(region) }), []);

  return (
    <NativeMap
      // On Android the library loses pins when others come between them, and also when their order on the map changes.
      key={os === 'android' ? markers.map(({ key }) => key).join() : undefined}
      {...props}
      ref={map}
      provider={hasGoogleKey ? PROVIDER_GOOGLE : undefined}
    >
      {markers.map(({ key, coordinate, label, icon, color, onPress }) => (
        <Marker
          key={key}
          coordinate={coordinate}
          accessibilityLabel={label}
          // On iOS the library loads an icon through a bridge that React Native no longer has, and shows nothing.
          {...(os === 'ios' ? { pinColor: color } : { image: icon })}
          onPress={onPress && (() => onPress())}
        />
      ))}
    </NativeMap>
  );
}

/** Without a key iOS has a map of its own. Android has only Google's, which would end the app. */
export const MapView = hasGoogleKey || os === 'ios' ? StreetMap : SchematicMap;
