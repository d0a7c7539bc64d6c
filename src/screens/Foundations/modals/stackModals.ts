import { doNothing } from '@/foundation/utils/noop';
import type { ModalOptions } from '@/framework/modals/makeModal';
import { Navigation } from '@/platform/navigation/Navigation';
import type { AnimationOptions, Options } from '@/platform/navigation/types';

export const fullScreen = (accessibilityLabel: string, animations: AnimationOptions): ModalOptions => ({
  accessibilityLabel,
  presentationStyle: 'fullScreen',
  navigationOptions: { animations },
});

/** Shows a registered component as a modal with a stack of its own. Its name is also its id. */
export function showStackModal(name: string, options: Options): Promise<void> {
  const dismiss = () => Navigation.dismissModal(name).catch(doNothing);
  return Navigation.showModal({
    component: { id: name, name, options, passProps: { resolve: dismiss, reject: dismiss } },
  }).catch(doNothing);
}
