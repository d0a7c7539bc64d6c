import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { recordFailure } from '@/platform/failures/recordFailure';
import { Navigation } from '@/platform/navigation/Navigation';
import type { AnimationOptions, Options, TopBarButton, TopBarOptions } from '@/platform/navigation/types';
import { FullScreenAnimatedTitle } from './FullScreenAnimatedTitle';
import {
  contentPopAnimation,
  contentPushAnimation,
  modalAnimations,
  rightToLeftmodalAnimations,
} from './modalAnimations';
import { BackButton, CloseButton } from './topBarButtons';

// The options below name these three, so whoever can build them can also show them.
Navigation.registerComponent('BackButton', () => BackButton);
Navigation.registerComponent('CloseButton', () => CloseButton);
Navigation.registerComponent('FullScreenAnimatedTitle', () => FullScreenAnimatedTitle);

const dismissButton = (id: string, name: string, componentId: string): TopBarButton => ({
  id,
  component: {
    name,
    width: 30,
    passProps: { closeButtonHandler: () => Navigation.dismissModal(componentId).catch(recordFailure) },
  },
});

const modalOptions = (
  title: string,
  componentId: string,
  topBar: TopBarOptions,
  animations: AnimationOptions,
): Options => ({
  modalPresentationStyle: 'fullScreen',
  modal: { accessibilityLabel: title },
  topBar: {
    visible: true,
    title: {
      component: { name: 'FullScreenAnimatedTitle', passProps: { title, componentId }, alignment: 'center' },
    },
    backButton: {
      icon: assetsImages.arrowBackIcon,
      showTitle: false,
      color: palette.preferredText,
      popStackOnPress: false,
    },
    scrollEdgeAppearance: { active: false, noBorder: true },
    ...topBar,
  },
  animations: {
    ...animations,
    push: { content: contentPushAnimation },
    pop: { content: contentPopAnimation },
  },
});

/** A modal stack that rises from the bottom, with a close button. Show its first screen under `componentId`. */
export const fullScreenModalOptions = (title: string, componentId: string): Options =>
  modalOptions(
    title,
    componentId,
    { elevation: 0, rightButtons: [dismissButton('close', 'CloseButton', componentId)] },
    modalAnimations,
  );

/** A modal stack that slides in from the right, with a back button. Show its first screen under `componentId`. */
export const fullScreenBackStackModalOptions = (title: string, componentId: string): Options =>
  modalOptions(
    title,
    componentId,
    { elevation: 1, leftButtons: [dismissButton('back', 'BackButton', componentId)] },
    rightToLeftmodalAnimations,
  );
