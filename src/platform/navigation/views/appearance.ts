/*
 * Holds the contexts that the navigation views share; without a provider, the look is black on
 * white and a load failure draws nothing.
 */
import { type ComponentType, createContext } from 'react';
import type { LoadFailureProps, NavigationAppearance } from './types';

export const AppearanceContext = createContext<NavigationAppearance>({
  fontFamily: 'System',
  textColor: '#000000',
  backgroundColor: '#ffffff',
  separatorColor: '#e5e5e5',
  badgeTextColor: '#ffffff',
});

export const LoadFailureContext = createContext<ComponentType<LoadFailureProps>>(() => null);

export const OwnerContext = createContext<number | undefined>(undefined);
