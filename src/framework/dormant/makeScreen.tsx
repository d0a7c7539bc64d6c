import type { ComponentType } from 'react';
import type { ScreenComponent, ScreenProps } from '@/framework/router/types';
import { ButtonProvider, type ScreenButtons } from './buttons';

/** Makes a component a route's screen, with the top-bar buttons it wants. */
export function makeScreen(
  Component: ComponentType<ScreenProps>,
  { buttons }: { buttons?: ScreenButtons } = {},
): ScreenComponent {
  return (props) => (
    <ButtonProvider componentId={props.componentId} buttons={buttons}>
      <Component {...props} />
    </ButtonProvider>
  );
}
