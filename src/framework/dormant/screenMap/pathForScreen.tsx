/*
 * Supplies the screen for unknown names, which draws an empty view and leaves as soon as it is
 * mounted, and works out the path of a screen.
 */
import { type FunctionComponent, useEffect } from 'react';
import { View } from 'react-native';
import type { ScreenProps } from '@/framework/router/types';
import { Navigation } from '@/platform/navigation/Navigation';
import type { ComponentLayout } from '@/platform/navigation/types';

type Redirect = true | ComponentLayout;

function Redirecting({ componentId, redirect }: ScreenProps & { redirect: Redirect }) {
  useEffect(() => {
    const leaving =
      redirect === true ? Navigation.popToRoot(componentId) : Navigation.setStackRoot(componentId, redirect);
    // A failed move leaves the empty view in place instead of raising an unhandled rejection.
    leaving.catch(() => undefined);
  }, [componentId, redirect]);

  return <View />;
}

/** Makes a catch-all screen that leaves at once: for its stack's first screen, or for the given one. */
export function NotFound(redirect: Redirect): FunctionComponent<ScreenProps> {
  return ({ componentId }) => <Redirecting componentId={componentId} redirect={redirect} />;
}

/**
 * A screen without a `path` of its own gets one from its name: `home` gives `/_s/home/`.
 */
export const pathForScreen = (screen: { path?: string }, name: string): string =>
  screen.path ?? `/_s/${name}/`;
