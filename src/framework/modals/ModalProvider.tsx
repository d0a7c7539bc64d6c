import { type ComponentType, createContext, Fragment, type PropsWithChildren } from 'react';
import { contextToken } from '@/framework/di/InjectionToken';

type ScreenWrap = ComponentType<PropsWithChildren>;

export const ModalContext = createContext<ScreenWrap>(Fragment);
export const MODAL_CONTEXT_TOKEN = contextToken<ScreenWrap>('MODAL_CONTEXT_TOKEN');

/** Names the providers inside which the modals of the components below are drawn. */
export function ModalProvider({ screenWrap, children }: PropsWithChildren<{ screenWrap: ScreenWrap }>) {
  return <ModalContext value={screenWrap}>{children}</ModalContext>;
}
