import { noop } from 'es-toolkit/function/noop';
import type { ComponentType, PropsWithChildren, ReactNode } from 'react';
import { Navigation } from '@/platform/navigation/Navigation';
import type { Options } from '@/platform/navigation/types';
import { uniqueId } from '@/platform/utils/uniqueId';
import type { ModalDefinition, ModalOptions } from './makeModal';

const ModalContent = ({ content }: { content: ReactNode }) => content;

function navigationOptionsOf(options: ModalOptions): Options {
  const { presentationStyle, navigationOptions = {}, topBarOptions, accessibilityLabel } = options;
  const { topBar, modal } = navigationOptions;
  return {
    modalPresentationStyle: presentationStyle,
    ...navigationOptions,
    modal: { accessibilityLabel, ...modal },
    topBar: { visible: Boolean(topBar ?? topBarOptions), ...topBar, ...topBarOptions },
  };
}

/**
 * Shows a modal inside `Wrap`, and gives its result as it closes. One that was closed without any gives nothing, and so
 * does the second tap of a double one.
 */
export function showModal<Result, Props extends object>(
  { definitionId, component: Content, options }: ModalDefinition<Result, Props>,
  props: Props,
  Wrap: ComponentType<PropsWithChildren>,
): Promise<Result | undefined> {
  const id = uniqueId(`${definitionId}-`);

  return new Promise((resolve) => {
    const stopListening = Navigation.addListener('modalDismissed', ({ componentId }) => {
      if (componentId === id) end();
    });
    function end(result?: Result) {
      stopListening();
      resolve(result);
    }
    function close(result?: Result) {
      end(result);
      // It may have gone already: a modal can answer twice, or after all were dismissed.
      Navigation.dismissModal(id).catch(noop);
    }

    const content = (
      <Wrap>
        <Content {...props} componentId={id} resolve={close} reject={() => close()} />
      </Wrap>
    );
    Navigation.registerComponent(definitionId, () => ModalContent);
    Navigation.showModal({
      component: { id, name: definitionId, passProps: { content }, options: navigationOptionsOf(options) },
    }).catch(() => end());
  });
}
