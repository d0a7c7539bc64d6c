import { type ComponentProps, createContext, type PropsWithChildren, useContext, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Screen, ScreenContainer, ScreenStack, ScreenStackItem } from 'react-native-screens';
import { os } from '@/platform/device/device';
import { useDialog } from '@/platform/modal/dialogs';
import { Presenter } from '@/platform/modal/Presenter';
import { removeByGesture } from '@/platform/navigation/model/gestures';
import { presentationOf, type StackNode } from '@/platform/navigation/model/tree';
import type { ModalFrameProps, ScreenFrameProps, TabFrameProps } from './types';

const noHeader = { hidden: true };
const seeThrough = { backgroundColor: 'transparent' };

interface NativeScreenProps extends Omit<ComponentProps<typeof ScreenStackItem>, 'ref'> {
  covered: boolean;
}

/** Whether a modal lies above the frame around. */
const UnderModalContext = createContext(false);

function NativeScreen({ screenId, covered, children, ...props }: NativeScreenProps) {
  return (
    <ScreenStackItem
      {...props}
      screenId={screenId}
      // `aria-hidden` under its two native names, which only React Native's own views translate.
      accessibilityElementsHidden={covered}
      importantForAccessibility={covered ? 'no-hide-descendants' : 'auto'}
      activityState={2}
      onDismissed={() => removeByGesture(screenId)}
      replaceAnimation="push"
      headerConfig={noHeader}
      style={StyleSheet.absoluteFill}
    >
      <UnderModalContext value={covered}>{children}</UnderModalContext>
    </ScreenStackItem>
  );
}

/** Holds screens that lie above one another. */
export function StackFrame({ children }: PropsWithChildren) {
  return (
    <ScreenStack style={styles.fill} nativeContainerStyle={seeThrough}>
      {children}
    </ScreenStack>
  );
}

export function ScreenFrame({ nodeKey, options, covered, backgroundColor, children }: ScreenFrameProps) {
  // What comes up under a modal is to be there when that leaves.
  const atOnce = useContext(UnderModalContext) || options?.animations?.push?.enabled === false;
  return (
    <NativeScreen
      screenId={nodeKey}
      covered={covered}
      gestureEnabled={options?.popGesture ?? true}
      // From iOS 26 on, a drag inside the page would go back too, such as one on a map.
      fullScreenSwipeEnabled={false}
      stackAnimation={atOnce ? 'none' : 'default'}
      contentStyle={{ backgroundColor }}
    >
      {children}
    </NativeScreen>
  );
}

function presentationPropsOf(modal: StackNode, isLowest: boolean): Partial<NativeScreenProps> {
  const options = modal.children[0]?.options;
  const show = options?.animations?.showModal;
  const animation = show?.enabled === false ? 'none' : undefined;

  switch (presentationOf(modal)) {
    case 'overCurrentContext':
      return { stackPresentation: 'transparentModal', stackAnimation: animation ?? 'fade' };
    case 'pageSheet':
      return {
        stackPresentation: 'modal',
        stackAnimation: animation ?? 'slide_from_bottom',
        gestureEnabled: !options?.modal?.isHeld,
      };
    case 'fullScreen': {
      const sideways = show?.enter?.translationX !== undefined;
      return {
        // iOS slides only cards in from the side, and a card cannot lie above a native modal. Under a "full-screen" one
        // the screens would leave the window, and what is opened there would come up only afterwards.
        stackPresentation:
          sideways && isLowest ? 'push' : os === 'ios' ? 'transparentModal' : 'fullScreenModal',
        stackAnimation: animation ?? (sideways ? 'slide_from_right' : 'slide_from_bottom'),
        transitionDuration: (show?.enter?.translationX ?? show?.enter?.translationY)?.duration,
      };
    }
  }
}

export function ModalFrame({ modal, isLowest, covered, children }: ModalFrameProps) {
  const [isUp, setUp] = useState(os !== 'ios');
  useDialog(os === 'ios');
  return (
    <NativeScreen
      screenId={modal.key}
      covered={covered}
      gestureEnabled={false}
      onAppear={() => setUp(true)}
      {...presentationPropsOf(modal, isLowest)}
    >
      {/* A sheet that is in the window before iOS presents this would lie under it. */}
      <Presenter isCovered={!isUp}>{children}</Presenter>
    </NativeScreen>
  );
}

/** Holds the tabs' stacks, of which one shows. */
export function TabsFrame({ children }: PropsWithChildren) {
  return (
    <ScreenContainer hasTwoStates style={styles.tabs}>
      {children}
    </ScreenContainer>
  );
}

export function TabFrame({ selected, children }: TabFrameProps) {
  return (
    <Screen activityState={selected ? 2 : 0} style={StyleSheet.absoluteFill}>
      {children}
    </Screen>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  tabs: { flex: 1, overflow: 'hidden' },
});
