import type { ComponentType, ReactNode } from 'react';
import type { ComponentProvider, NavigationComponentProps, Options } from '@/platform/navigation/types';

export type RegisteredComponent = ComponentType<NavigationComponentProps>;

interface Registration {
  provider: ComponentProvider<NavigationComponentProps>;
  options?: Options;
  /** Drawn while the component's code loads. */
  placeholder?: ReactNode;
  component?: RegisteredComponent;
}

const registrations = new Map<string, Registration>();

export function registerComponent<P>(
  name: string,
  provider: ComponentProvider<P>,
  options?: Options,
  placeholder?: ReactNode,
): void {
  // Components are shown by name, so the one who shows them answers for their props.
  registrations.set(name, {
    provider: provider as ComponentProvider<NavigationComponentProps>,
    options,
    placeholder,
  });
}

export function getRegistration(name: string): Registration {
  const registration = registrations.get(name);
  if (!registration) throw new Error(`No component is registered as "${name}"`);
  return registration;
}

/** The component of that name, or the promise of it while its code loads. A failed load is tried anew. */
export function resolveComponent(name: string): RegisteredComponent | Promise<RegisteredComponent> {
  const registration = getRegistration(name);
  if (registration.component) return registration.component;

  const keep = (component: RegisteredComponent) => {
    registration.component ??= component;
    return registration.component;
  };
  const provided = registration.provider();
  return provided instanceof Promise ? provided.then(keep) : keep(provided);
}
