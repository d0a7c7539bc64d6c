import type { ComponentType } from 'react';
import type { ModalPresentationStyle, Options, TopBarOptions } from '@/platform/navigation/types';
import { uniqueId } from '@/platform/utils/uniqueId';

/** What a modal gets beside the opener's props. Either function closes it, and so does `useCloseScreen`. */
export interface ModalProps<Result = void> {
  componentId: string;
  resolve: (value: Result) => void;
  /** Closes it without a result. */
  reject: () => void;
}

export interface ModalOptions {
  presentationStyle?: ModalPresentationStyle;
  navigationOptions?: Options;
  /** Without these the modal has no top bar but the one it draws. */
  topBarOptions?: TopBarOptions;
  /** The name by which a screen reader announces the modal. */
  accessibilityLabel?: string;
}

export interface ModalDefinition<Result = void, Props extends object = object> {
  definitionId: string;
  component: ComponentType<Props & ModalProps<Result>>;
  options: ModalOptions;
}

export function makeModal<Result = void, Props extends object = object>(
  component: ComponentType<Props & ModalProps<Result>>,
  options: ModalOptions = {},
): ModalDefinition<Result, Props> {
  return { definitionId: uniqueId('modal-'), component, options };
}
