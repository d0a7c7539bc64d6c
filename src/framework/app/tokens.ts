import { type ComponentType, createContext, type PropsWithChildren } from 'react';
import type { ReactReduxContextValue } from 'react-redux';
import { contextToken, InjectionToken } from '@/framework/di/InjectionToken';
import type { QVNetwork } from '@/framework/network/QVNetwork';
import type { AppConfig, AppStore, RunningApp } from './types';

/** A function, because the screens' providers are made before the app object. */
type GetApp = () => RunningApp | undefined;

export const AppContext = createContext<GetApp | undefined>(undefined);
export const APIContext = createContext<QVNetwork | undefined>(undefined);

export const API_TOKEN = new InjectionToken<QVNetwork | undefined>('API_TOKEN');
export const STATE_STORE_TOKEN = new InjectionToken<AppStore | undefined>('STATE_STORE_TOKEN');
export const APP_CONFIG_TOKEN = new InjectionToken<AppConfig>('APP_CONFIG_TOKEN');
export const APP_VERSION_TOKEN = new InjectionToken<string>('APP_VERSION_TOKEN');
export const API_CONTEXT_TOKEN = contextToken<QVNetwork | undefined>('API_CONTEXT_TOKEN');
export const APP_CONTEXT_TOKEN = contextToken<GetApp | undefined>('APP_CONTEXT_TOKEN');
export const STATE_STORE_CONTEXT_TOKEN = contextToken<ReactReduxContextValue | null>(
  'STATE_STORE_CONTEXT_TOKEN',
);
/** The providers around every screen, for a modal or a bar component that is shown from outside one. */
export const SCREEN_WRAP_TOKEN = new InjectionToken<ComponentType<PropsWithChildren>>('SCREEN_WRAP_TOKEN');
