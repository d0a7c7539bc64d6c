import { type ComponentType, type PropsWithChildren, useContext, useMemo } from 'react';
import { ActivatedRouteProvider } from '@/framework/navigator/ActivatedRouteProvider';
import { ActivatedRouteContext } from '@/framework/navigator/routeContexts';
import type { ActivatedRoute } from '@/framework/router/types';
import { Navigation } from '@/platform/navigation/Navigation';
import { ModalContext, ModalProvider } from './ModalProvider';
import type { ModalDefinition, ModalProps } from './makeModal';
import { showModal } from './showModal';

type OpenerProps<Props> = Omit<Props, keyof ModalProps>;
type PropsArgument<Props> =
  object extends OpenerProps<Props> ? [props?: OpenerProps<Props>] : [props: OpenerProps<Props>];

export interface Modals {
  /**
   * Gives the modal's result, and nothing when it was closed without one. A modal whose code is still to come does not open over
   * what the shopper has reached by then.
   */
  showModal<Result, Props extends object>(
    modal: ModalDefinition<Result, Props> | Promise<ModalDefinition<Result, Props>>,
    ...props: PropsArgument<Props>
  ): Promise<Result | undefined>;
  dismissAllModals(): Promise<void>;
}

/** The modal service for code outside screens. Its modals are drawn inside `ScreenWrap` and see `route`. */
export function createModals(ScreenWrap: ComponentType<PropsWithChildren>, route?: ActivatedRoute): Modals {
  const Wrap = ({ children }: PropsWithChildren) => (
    <ScreenWrap>
      <ActivatedRouteProvider route={route}>
        <ModalProvider screenWrap={ScreenWrap}>{children}</ModalProvider>
      </ActivatedRouteProvider>
    </ScreenWrap>
  );
  return {
    async showModal<Result, Props extends object>(
      modal: ModalDefinition<Result, Props> | Promise<ModalDefinition<Result, Props>>,
      ...[props]: PropsArgument<Props>
    ) {
      const definition = modal instanceof Promise ? await Navigation.whileHere(modal) : modal;
      return definition && showModal(definition, (props ?? {}) as Props, Wrap);
    },
    dismissAllModals: Navigation.dismissAllModals,
  };
}

export function useModals(): Modals {
  const screenWrap = useContext(ModalContext);
  const route = useContext(ActivatedRouteContext);
  return useMemo(() => createModals(screenWrap, route), [screenWrap, route]);
}
