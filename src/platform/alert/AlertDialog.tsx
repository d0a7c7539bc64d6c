/*
 * Draws an alert's icon, texts and buttons inside the shared system dialog, in the measures of the
 * system being shown. It keeps no state and closes nothing itself: a press or a dismissal only
 * calls what the caller handed in. The length of the button texts decides whether they lie side by
 * side.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { os } from '@/platform/device/device';
import { SystemDialog } from '@/platform/simulator/SystemDialog';
import { systemLook } from '@/platform/simulator/systemLook';
import type { AlertButton } from './types';

interface Props {
  title: string;
  message?: string;
  icon?: ReactNode;
  buttons: AlertButton[];
  onDismiss?: () => void;
}

const MAX_ROW_CHARACTERS = 26;

/** The system's alert, as the browser draws it. */
export function AlertDialog({ title, message, icon, buttons, onDismiss }: Props) {
  // Only a pair can share a row, with at most 26 characters between them: "Cancel" and "Delete"
  // make 12 and fit, "Continue shopping" and "Go to basket" make 29 and are stacked.
  const fitsInRow =
    buttons.length === 2 && buttons.map(({ text }) => text).join('').length <= MAX_ROW_CHARACTERS;

  // A title of nothing but spaces gives no name, so the label falls to the message, and without
  // one to "Alert". Each button's text is also its key, so the texts within one alert have to
  // differ.
  return (
    <SystemDialog
      role="alertdialog"
      label={title.trim() || message || 'Alert'}
      placement="center"
      onDismiss={onDismiss}
    >
      <View style={styles.content}>
        {icon}
        {title ? <Text style={styles.title}>{title}</Text> : null}
        {message ? <Text style={styles.message}>{message}</Text> : null}
      </View>
      <View style={[styles.buttons, fitsInRow && styles.row]}>
        {buttons.map(({ text, style = 'default', onPress }) => (
          <Pressable
            key={text}
            role="button"
            style={[styles.button, fitsInRow && styles.buttonInRow]}
            onPress={onPress}
          >
            <Text style={[styles.buttonText, styles[style]]}>{text}</Text>
          </Pressable>
        ))}
      </View>
    </SystemDialog>
  );
}

/**
 * The gap and top padding of 1 let the separator colour behind the buttons show through as thin
 * lines.
 */
const ios = StyleSheet.create({
  content: { width: 270, padding: 18, gap: 4, alignItems: 'center' },
  title: { maxWidth: '100%', fontSize: 17, fontWeight: '600', textAlign: 'center', color: systemLook.text },
  message: { maxWidth: '100%', fontSize: 13, lineHeight: 17, textAlign: 'center', color: systemLook.text },
  buttons: { width: 270, gap: 1, paddingTop: 1, backgroundColor: systemLook.separator },
  row: { flexDirection: 'row' },
  button: { minHeight: 44, justifyContent: 'center', backgroundColor: systemLook.surface },
  buttonInRow: { flex: 1 },
  buttonText: { fontSize: 17, textAlign: 'center', color: systemLook.accent },
  default: {},
  cancel: { fontWeight: '600' },
  destructive: { color: systemLook.destructive },
});

/**
 * Has the same names as the iOS sheet, empty ones included, since the component looks them up
 * whichever system is shown.
 */
const android = StyleSheet.create({
  content: { width: 312, padding: 24, paddingBottom: 12, gap: 16 },
  title: { fontSize: 22, lineHeight: 28, color: systemLook.text },
  message: { fontSize: 14, lineHeight: 20, color: systemLook.secondaryText },
  buttons: { width: 312, padding: 12, alignItems: 'flex-end', justifyContent: 'flex-end' },
  row: { flexDirection: 'row' },
  button: { minHeight: 44, paddingHorizontal: 12, justifyContent: 'center' },
  buttonInRow: {},
  buttonText: { fontSize: 14, fontWeight: '600', color: systemLook.accent },
  default: {},
  cancel: {},
  destructive: {},
});

const styles = { ios, android }[os];
