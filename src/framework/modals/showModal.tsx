import uniqueId from 'lodash/uniqueId';
import type { ComponentType, PropsWithChildren, ReactNode } from 'react';
import { recordFailure } from '@/platform/failures/recordFailure';
import { Navigation } from '@/platform/navigation/Navigation';
import type { Options } from '@/platform/navigation/types';
import type { ModalDefinition, ModalOptions } from './makeModal';

/** The reason given to the opener of a modal that was swiped away or closed from outside. */
export class ModalDismissedError extends Error {
  constructor() {
    super('The modal was dismissed');
    this.name = 'ModalDismissedError';
  }
}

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

/** Shows a modal inside `Wrap`. The promise settles once, as the modal closes. */
export function showModal<Result, Props extends object>(
  { definitionId, component: Content, options }: ModalDefinition<Result, Props>,
  props: Props,
  Wrap: ComponentType<PropsWithChildren>,
): Promise<Result> {
  const id = uniqueId(`${definitionId}-`);

  return new Promise<Result>((resolve, reject) => {
    const stopListening = Navigation.addListener('modalDismissed', ({ componentId }) => {
      if (componentId !== id) return;
      stopListening();
      reject(new ModalDismissedError());
    });
    const closingWith =
      <Value,>(settle: (value: Value) => void) =>
      (value: Value) => {
        stopListening();
        settle(value);
        // It may have gone already: a modal can answer twice, or after all were dismissed.
        Navigation.dismissModal(id).catch(recordFailure);
      };

    const content = (
      <Wrap>
        <Content {...props} componentId={id} resolve={closingWith(resolve)} reject={closingWith(reject)} />
      </Wrap>
    );
    Navigation.registerComponent(definitionId, () => ModalContent);
    Navigation.showModal({
      component: { id, name: definitionId, passProps: { content }, options: navigationOptionsOf(options) },
    }).catch(closingWith(reject));
  });
}
