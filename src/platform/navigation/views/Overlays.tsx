import { StyleSheet, View } from 'react-native';
import { useTree } from '@/platform/navigation/model/store';
import { ComponentHost } from './ComponentHost';
import { OverlayWindow } from './OverlayWindow';

export function Overlays() {
  const overlays = useTree((tree) => tree.overlays);

  return overlays.map(({ key, id, name, props, options }) => (
    <OverlayWindow key={key}>
      <View
        style={[
          StyleSheet.absoluteFill,
          options.overlay?.interceptTouchOutside === false ? styles.passThrough : styles.intercepting,
          { backgroundColor: options.layout?.componentBackgroundColor },
        ]}
      >
        <ComponentHost id={id} name={name} props={props} inView />
      </View>
    </OverlayWindow>
  ));
}

const styles = StyleSheet.create({
  passThrough: { pointerEvents: 'box-none' },
  intercepting: { pointerEvents: 'auto' },
});
