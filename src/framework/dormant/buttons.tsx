/*
 * Carries a screen's declared buttons two ways: into the top bar's options, and through a React
 * context for the components below. Presses come back as navigation events, not callbacks, so a
 * handler is matched by the ids of both button and screen.
 */
import { createContext, type PropsWithChildren, useContext, useLayoutEffect } from 'react';
import { contextToken } from '@/framework/di/InjectionToken';
import { Injector } from '@/framework/di/Injector';
import { useNavigationEvent } from '@/platform/navigation/hooks';
import { Navigation } from '@/platform/navigation/Navigation';
import type { TopBarOptions } from '@/platform/navigation/types';

export type ScreenButtons = Pick<TopBarOptions, 'leftButtons' | 'rightButtons'>;

export const ButtonContext = createContext<ScreenButtons | undefined>(undefined);
export const BUTTON_CONTEXT_TOKEN = contextToken<ScreenButtons | undefined>('BUTTON_CONTEXT_TOKEN');
// Runs when the module is first imported; until then a lookup by this token finds nothing.
Injector.provide({ provide: BUTTON_CONTEXT_TOKEN, useValue: ButtonContext });

/** Puts the buttons that a screen declares into its top bar. */
export function ButtonProvider({
  componentId,
  buttons,
  children,
}: PropsWithChildren<{ componentId: string; buttons?: ScreenButtons }>) {
  // Merges again whenever `buttons` is a new object, so declare it outside the render. Without
  // buttons the bar is left as it is.
  useLayoutEffect(() => {
    if (buttons) Navigation.mergeOptions(componentId, { topBar: buttons });
  }, [componentId, buttons]);

  return <ButtonContext value={buttons}>{children}</ButtonContext>;
}

export function useButtons(): ScreenButtons | undefined {
  return useContext(ButtonContext);
}

/** Calls `handler` for each press of that top-bar button on that screen. */
export function useButtonEffect(handler: () => void, [buttonId, componentId]: [string, string]): void {
  useNavigationEvent('buttonPressed', (event) => {
    if (event.buttonId === buttonId && event.componentId === componentId) handler();
  });
}
