/*
 * Draws the tree's overlays, each in a window of its own and in a view that fills it. That view
 * takes the touches around the component unless the overlay's options set interceptTouchOutside to
 * exactly false.
 */
import { StyleSheet, View } from 'react-native';
import { os } from '@/platform/device/device';
import { useTopDialog } from '@/platform/modal/dialogs';
import { useTree } from '@/platform/navigation/model/store';
import { ComponentHost } from './ComponentHost';
import { OverlayWindow } from './OverlayWindow';

/** Drawn in the topmost window: the app's own or, on Android, that of the modal that covers it. */
export function Overlays({ dialog }: { dialog?: symbol }) {
  const overlays = useTree((tree) => tree.overlays);
  const topDialog = useTopDialog();
  // On Android only the instance whose symbol equals the top dialog's draws, so that several
  // mounted instances do not show the same overlay twice.
  if (os === 'android' && topDialog !== dialog) return null;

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
