/*
 * Offers the navigator by injection and by React context. Without a provider the context yields
 * `dummyHistory`, whose functions throw when called.
 */
import { createContext } from 'react';
import { contextToken, InjectionToken } from '@/framework/di/InjectionToken';
import { dummyHistory } from './dummyHistory';
import type { Navigator } from './types';

export const NavigatorContext = createContext(dummyHistory);

export const NAVIGATOR_TOKEN = new InjectionToken<Navigator>('NAVIGATOR');
export const NAVIGATOR_CONTEXT_TOKEN = contextToken<Navigator>('NAVIGATOR_CONTEXT_TOKEN');
