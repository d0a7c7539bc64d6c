import type { ComponentType } from 'react';
import { featureEnabled } from './featureEnabled';
import type { Features } from './types';

/** Draws the component only while its feature is on. */
export function withFeature<Props extends object>(
  Component: ComponentType<Props>,
  feature: Features,
): ComponentType<Props> {
  return function WithFeature(props: Props) {
    return featureEnabled(feature) ? <Component {...props} /> : null;
  };
}
