import type { ComponentType } from 'react';
import { getBrandObject } from './getBrandObject';

/** Draws the running brand's component, or nothing where that brand has none. */
export function withBrand<Props extends object>(
  TamselComponent: ComponentType<Props> | null,
  VevozaDuroduComponent: ComponentType<Props> | null,
): ComponentType<Props> {
  return function WithBrand(props: Props) {
    const Component = getBrandObject({ tamsel: TamselComponent, vevozadurodu: VevozaDuroduComponent });
    return Component ? <Component {...props} /> : null;
  };
}
