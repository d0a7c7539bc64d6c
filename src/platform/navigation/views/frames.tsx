import { type ComponentProps, createContext, type PropsWithChildren, useContext, useState } from 'react';
import { StyleSheet } from 'react-native';
import ModalScreenView from 'react-native-screens/src/fabric/ModalScreenNativeComponent';
import ContainerView from 'react-native-screens/src/fabric/ScreenContainerNativeComponent';
import ContentView from 'react-native-screens/src/fabric/ScreenContentWrapperNativeComponent';
import ScreenView from 'react-native-screens/src/fabric/ScreenNativeComponent';
import NavigationContainerView from 'react-native-screens/src/fabric/ScreenNavigationContainerNativeComponent';
import HeaderView from 'react-native-screens/src/fabric/ScreenStackHeaderConfigNativeComponent';
import StackView from 'react-native-screens/src/fabric/ScreenStackNativeComponent';
import 'react-native-screens/src/fabric/NativeScreensModule';
import { os } from '@/platform/device/device';
import { useDialog } from '@/platform/modal/dialogs';
import { Presenter } from '@/platform/modal/Presenter';
import { removeByGesture } from '@/platform/navigation/model/gestures';
import { presentationOf, type StackNode } from '@/platform/navigation/model/tree';
import type { ModalFrameProps, ScreenFrameProps, TabFrameProps } from './types';

/** How the system brings a screen in and lets it go. */
type Presentation = Pick<
  ComponentProps<typeof ScreenView>,
  'gestureEnabled' | 'onAppear' | 'stackAnimation' | 'stackPresentation' | 'transitionDuration'
>;

/** Whether a modal lies above the frame around. */
const UnderModalContext = createContext(false);

/** Where a swipe back may begin. At their native defaults, nowhere. */
const anywhere = { start: -1, end: -1, top: -1, bottom: -1 };

/** Holds screens that lie above one another. */
export function StackFrame({ children }: PropsWithChildren) {
  return (
    <StackView style={styles.fill} nativeContainerBackgroundColor="transparent">
      {children}
    </StackView>
  );
}

export function ScreenFrame({
  nodeKey,
  options,
  covered,
  backgroundColor,
  presentation,
  children,
}: ScreenFrameProps & { presentation?: Presentation }) {
  // What comes up under a modal is to be there when that leaves.
  const atOnce = useContext(UnderModalContext) || options?.animations?.push?.enabled === false;
  // What UIKit presents is not laid out within the screens around.
  const isPresented = os === 'ios' && presentation && presentation.stackPresentation !== 'push';
  const View = isPresented ? ModalScreenView : ScreenView;
  return (
    <View
      screenId={nodeKey}
      // `aria-hidden` under its two native names, which only React Native's own views translate.
      accessibilityElementsHidden={covered}
      importantForAccessibility={covered ? 'no-hide-descendants' : 'auto'}
      activityState={2}
      gestureEnabled={options?.popGesture ?? true}
      // From iOS 26 on, a drag inside the page would go back too, such as one on a map.
      fullScreenSwipeEnabled="false"
      gestureResponseDistance={anywhere}
      onDismissed={() => removeByGesture(nodeKey)}
      replaceAnimation="push"
      stackAnimation={atOnce ? 'none' : 'default'}
      {...presentation}
      style={StyleSheet.absoluteFill}
    >
      <ContentView collapsable={false} style={[styles.fill, { backgroundColor }]}>
        <UnderModalContext value={covered}>{children}</UnderModalContext>
      </ContentView>
      <HeaderView hidden style={styles.header} />
    </View>
  );
}

function presentationPropsOf(modal: StackNode, isLowest: boolean): Presentation {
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
        gestureEnabled: true,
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
    <ScreenFrame
      nodeKey={modal.key}
      covered={covered}
      presentation={{
        gestureEnabled: false,
        onAppear: () => setUp(true),
        ...presentationPropsOf(modal, isLowest),
      }}
    >
      {/* A sheet that is in the window before iOS presents this would lie under it. */}
      <Presenter isCovered={!isUp}>{children}</Presenter>
    </ScreenFrame>
  );
}

/** Holds the tabs' stacks, of which one shows. */
export function TabsFrame({ children }: PropsWithChildren) {
  const View = os === 'ios' ? NavigationContainerView : ContainerView;
  return <View style={styles.tabs}>{children}</View>;
}

export function TabFrame({ selected, children }: TabFrameProps) {
  return (
    <ScreenView
      activityState={selected ? 2 : 0}
      gestureResponseDistance={anywhere}
      style={StyleSheet.absoluteFill}
    >
      {children}
    </ScreenView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  tabs: { flex: 1, overflow: 'hidden' },
  header: { position: 'absolute', width: '100%', pointerEvents: 'box-none' },
});
