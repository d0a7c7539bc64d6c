/*
 * Builds the browser's frames for screens, tabs and modals. Screens and modals are both a Layer;
 * stacks and single tabs add no element of their own. Modals are not told to hide when covered, so
 * they stay visible beneath the next one.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { removeByGesture } from '@/platform/navigation/model/gestures';
import { presentationOf, type StackNode } from '@/platform/navigation/model/tree';
import { Layer } from './Layer';
import type { LayerProps, ModalFrameProps, ScreenFrameProps, TabFrameProps } from './types';

// A browser lays the screens above one another by itself, and a screen that is covered hides itself.
export const StackFrame = ({ children }: PropsWithChildren) => children;
export const TabFrame = ({ children }: TabFrameProps) => children;

export function TabsFrame({ children }: PropsWithChildren) {
  return <View style={styles.tabs}>{children}</View>;
}

export function ScreenFrame({ covered, hidden, backgroundColor, children }: ScreenFrameProps) {
  return (
    <Layer covered={covered} hidden={hidden} backgroundColor={backgroundColor}>
      {children}
    </Layer>
  );
}

/**
 * Without a horizontal translation the modal comes up from below, even if no translation is given;
 * the Layer then uses its default duration. Undefined means no slide.
 */
function entranceOf(modal: StackNode): LayerProps['entrance'] {
  const show = modal.children[0]?.options.animations?.showModal;
  if (show?.enabled === false || presentationOf(modal) === 'overCurrentContext') return undefined;
  const { translationX, translationY } = show?.enter ?? {};
  return translationX ? { axis: 'x', slide: translationX } : { axis: 'y', slide: translationY };
}

/**
 * The first screen's options speak for the whole modal. Only a sheet gets onDismiss, so Escape
 * closes a sheet but does nothing on a full-screen modal.
 */
export function ModalFrame({ modal, isSheet, covered, children }: ModalFrameProps) {
  const options = modal.children[0]?.options;
  const dialog = {
    label: options?.modal?.accessibilityLabel ?? options?.topBar?.title?.text,
    sheet: isSheet,
    onDismiss: isSheet ? () => removeByGesture(modal.key) : undefined,
  };
  return (
    <Layer covered={covered} entrance={entranceOf(modal)} dialog={dialog}>
      {children}
    </Layer>
  );
}

const styles = StyleSheet.create({ tabs: { flex: 1, overflow: 'hidden' } });
