/*
 * Wraps a component so that it gets the brand's styles without its users passing them.
 */
import type { ComponentType } from 'react';
import { getBrandObject } from '@/foundation/brand/getBrandObject';

interface BrandStylesConfig<Props, Styles> {
  BrandComponent?: ComponentType<Props & { brandStyles: Styles }>;
  TamselStyles: Styles;
  VevozaDuroduStyles: Styles;
}

/** Hands a component the running brand's style set as `brandStyles`. */
export function withBrandStyles<Props extends object, Styles>({
  BrandComponent,
  TamselStyles,
  VevozaDuroduStyles,
}: BrandStylesConfig<Props, Styles>): ComponentType<Props> {
  // Chosen once, as the component is wrapped, so each drawing hands over the same object.
  const brandStyles = getBrandObject({ tamsel: TamselStyles, vevozadurodu: VevozaDuroduStyles });
  // `brandStyles` follows the spread and so wins over a prop of that name.
  return (props: Props) => (BrandComponent ? <BrandComponent {...props} brandStyles={brandStyles} /> : null);
}
