/*
 * Lets components reach the navigator through a context, and other code through the injector's
 * tokens.
 */
import { type Context, createContext } from 'react';
import { InjectionToken } from '@/framework/di/InjectionToken';
import { dummyHistory } from './dummyHistory';
import type { Navigator } from './types';

/**
 * Without a provider above, a component gets dummyHistory, not undefined.
 */
export const NavigatorContext = createContext(dummyHistory);

export const NAVIGATOR_TOKEN = new InjectionToken<Navigator>('NAVIGATOR');
export const NAVIGATOR_CONTEXT_TOKEN = new InjectionToken<Context<Navigator>>('NAVIGATOR_CONTEXT_TOKEN');
