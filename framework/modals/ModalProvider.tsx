import { type ComponentType, createContext, Fragment, type PropsWithChildren } from 'react';

type ScreenWrap = ComponentType<PropsWithChildren>;

export const ModalContext = createContext<ScreenWrap>(Fragment);

/** Names the providers inside which the modals of the components below are drawn. */
export function ModalProvider({ screenWrap, children }: PropsWithChildren<{ screenWrap: ScreenWrap }>) {
  return <ModalContext value={screenWrap}>{children}</ModalContext>;
}
