/*
 * Turns a title and a body component into a modal definition that callers show with the body's
 * props. One animation hook supplies the values that move the title and the page, and the back
 * button starts the exit and resolves the modal.
 */
import { type ComponentType, useEffect } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { FullScreenModal } from '@/components/FullScreenModal/FullScreenModal';
import { FullScreenModalTopBar } from '@/components/FullScreenModal/FullScreenModalTopBar';
import { rightToLeftmodalAnimations } from '@/components/FullScreenModal/modalAnimations';
import { useModalBackStackAnimation } from '@/components/FullScreenModal/useModalBackStackAnimation';
import { type ModalDefinition, type ModalProps, makeModal } from '@/framework/modals/makeModal';
import { ScrollView } from '@/platform/scroll/ScrollView';

/** A page of text that slides in from the right, with a back button. */
export function makeInfoModal<Props extends object>(
  title: string,
  Body: ComponentType<Props>,
): ModalDefinition<void, Props> {
  // A new component type is created on each call of the factory, so call it at module level:
  // within a render, React would see a different type each time and remount the modal.
  function InfoModal(props: Props & ModalProps) {
    const { translateX, opacity, titletranslateX, headerOpacity, animateIn, animateOut } =
      useModalBackStackAnimation();
    // Starts the entrance after mounting, and would start it again if animateIn changed identity.
    useEffect(animateIn, [animateIn]);

    // The exit animation is only started here, and the modal resolves at once, with no value.
    const close = () => {
      animateOut();
      props.resolve();
    };

    // The title and the page take separate animated values, so each moves and fades on its own.
    // The body receives the modal's props along with its own.
    return (
      <FullScreenModal titleMode="persist">
        <FullScreenModalTopBar
          title={title}
          titleMode="persist"
          showLeftActions
          hideCloseBtn
          showBottomBorder
          closeButtonHandler={close}
          animatedPersistTextStyles={{ opacity: headerOpacity, transform: [{ translateX: titletranslateX }] }}
        />
        <Animated.View style={[styles.page, { opacity, transform: [{ translateX }] }]}>
          <ScrollView contentContainerStyle={styles.body}>
            <Body {...props} />
          </ScrollView>
        </Animated.View>
      </FullScreenModal>
    );
  }

  return makeModal<void, Props>(InfoModal, {
    presentationStyle: 'fullScreen',
    navigationOptions: { animations: rightToLeftmodalAnimations },
    accessibilityLabel: title,
  });
}

/**
 * The padding sits on the scrolled content, so it moves with the text, while flex 1 gives the page
 * the height left under the top bar.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  body: { paddingHorizontal: 20, paddingVertical: 28 },
});
