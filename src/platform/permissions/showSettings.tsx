/*
 * Draws a settings page with a switch for each permission that the simulated system has. The
 * switches write straight to the remembered answers, and the app is told that it is in the
 * background until the page closes, so its return to "active" comes after the changes.
 */
import { useState } from 'react';
import { StyleSheet, Switch, Text, View } from 'react-native';
import { setAppState } from '@/platform/appState/simulatedAppState';
import { showDialog } from '@/platform/simulator/dialogs';
import { SheetHeader } from '@/platform/simulator/SheetHeader';
import { SystemDialog } from '@/platform/simulator/SystemDialog';
import { systemLook } from '@/platform/simulator/systemLook';
import { permissionTexts, rememberAnswer, rememberedStatus } from './simulatedPermissions';
import type { Permission } from './types';

function PermissionRow({ permission }: { permission: Permission }) {
  // Storage does not make React render again, so the row keeps its own copy for the switch. A
  // permission never asked for shows as off, just like a refused one.
  const [isAllowed, setAllowed] = useState(rememberedStatus(permission) === 'granted');
  const { name } = permissionTexts[permission];

  const change = (value: boolean) => {
    // Switching off stores "blocked", so the app can no longer prompt for it; switching on here
    // grants it again.
    rememberAnswer(permission, value);
    setAllowed(value);
  };

  return (
    <View style={styles.row}>
      <Text style={styles.name}>{name}</Text>
      <Switch aria-label={name} value={isAllowed} onValueChange={change} />
    </View>
  );
}

/** The app's page in the simulated phone's settings. The app is in the background while it shows. */
export async function showSettings(): Promise<void> {
  // Leaves out the permissions that belong to the other system, such as tracking on Android.
  const offered = (Object.keys(permissionTexts) as Permission[]).filter(
    (permission) => rememberedStatus(permission) !== 'unavailable',
  );

  setAppState('background');
  await showDialog((close) => (
    <SystemDialog label="Settings" placement="page" onDismiss={close}>
      <SheetHeader title="Settings" closeText="Done" onClose={close} />
      <View style={styles.list}>
        {offered.map((permission) => (
          <PermissionRow key={permission} permission={permission} />
        ))}
      </View>
    </SystemDialog>
  ));
  // Runs only once the dialog has closed, which is when listeners for a return to the app should
  // look again.
  setAppState('active');
}

const styles = StyleSheet.create({
  list: { margin: 16, gap: 1, borderRadius: 10, overflow: 'hidden' },
  row: {
    height: 48,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: systemLook.card,
  },
  name: { flex: 1, fontSize: 17, color: systemLook.text },
});
