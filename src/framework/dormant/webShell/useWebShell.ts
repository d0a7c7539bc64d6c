import { noop } from 'es-toolkit/function/noop';
import { createContext } from 'react';
import { contextToken } from '@/framework/di/InjectionToken';
import { useDependencyContext } from '@/framework/di/useDependency';

/** A toggle opens its drawer with true, closes it with false, and flips it with nothing. */
export interface WebShell {
  toggleLeftDrawer(open?: boolean): void;
  toggleRightDrawer(open?: boolean): void;
}

const dummyShell: WebShell = { toggleLeftDrawer: noop, toggleRightDrawer: noop };

export const WebShellContext = createContext(dummyShell);
export const WEB_SHELL_CONTEXT_TOKEN = contextToken<WebShell>('WEB_SHELL_CONTEXT_TOKEN');

/** The nearest shell, once `WebShellContext` is provided under its token. Else a shell that does nothing. */
export const useWebShell = (): WebShell => useDependencyContext(WEB_SHELL_CONTEXT_TOKEN) ?? dummyShell;
