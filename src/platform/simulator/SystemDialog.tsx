/*
 * Wraps its children in a `<dialog>` that becomes modal on mounting and is closed on unmounting.
 * Escape and a press outside only call `onDismiss`; the caller must then stop rendering the
 * component. The element itself fills the window as the dimmed backdrop, and `placement` decides
 * where the surface lies on it.
 */
import { type CSSProperties, type PropsWithChildren, useLayoutEffect, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { getRootInsets } from '@/platform/safeArea/safeArea';
import { systemLook } from './systemLook';

interface Props {
  label: string;
  role?: 'dialog' | 'alertdialog';
  placement: 'center' | 'bottom' | 'page';
  /** Called for Escape and for a press outside. Without it the dialog needs an answer. */
  onDismiss?: () => void;
}

/** A modal `<dialog>`: the browser keeps it above everything else and holds the focus inside it. */
export function SystemDialog({ label, role, placement, onDismiss, children }: PropsWithChildren<Props>) {
  const dialog = useRef<HTMLDialogElement>(null);

  // Runs before the browser paints, so the dialog is not first seen as an ordinary element in the
  // page.
  useLayoutEffect(() => {
    const element = dialog.current;
    element?.showModal();
    // `showModal` may focus a control inside; this moves the focus to the dialog itself, which its
    // `tabIndex` allows.
    element?.focus();
    return () => element?.close();
  }, []);

  return (
    <dialog
      ref={dialog}
      role={role}
      aria-label={label}
      tabIndex={-1}
      style={backdrop}
      onKeyDown={(event) => {
        if (event.key !== 'Escape') return;
        // Otherwise the browser could close the element by itself while React still renders it and
        // nobody has been given an answer.
        event.preventDefault();
        onDismiss?.();
      }}
    >
      <Pressable aria-hidden tabIndex={-1} style={styles.outside} onPress={onDismiss} />
      <View style={[styles.surface, styles[placement]]}>{children}</View>
    </dialog>
  );
}

const backdrop: CSSProperties = {
  display: 'flex',
  flexDirection: 'column',
  width: '100%',
  height: '100%',
  maxWidth: 'none',
  maxHeight: 'none',
  padding: 0,
  border: 'none',
  outline: 'none',
  background: 'rgba(0, 0, 0, 0.25)',
};

const insets = getRootInsets();
const sheet = {
  borderTopLeftRadius: systemLook.radius,
  borderTopRightRadius: systemLook.radius,
  paddingBottom: insets.bottom,
};

/**
 * The backdrop is a flex column, so an automatic top margin pushes `bottom` down to the edge,
 * while `page` fills the height below the top inset and a gap of 8.
 */
const styles = StyleSheet.create({
  outside: { position: 'absolute', inset: 0, cursor: 'auto' },
  surface: { backgroundColor: systemLook.surface, overflow: 'hidden' },
  center: { margin: 'auto', maxHeight: '80%', borderRadius: systemLook.radius },
  bottom: { ...sheet, marginTop: 'auto' },
  page: { ...sheet, flex: 1, marginTop: insets.top + 8 },
});
