/*
 * Supplies the button's styles from two sources: a set chosen by brand when the module loads, and
 * the fill and border colours looked up by button type on each render.
 */
import type { ViewStyle } from 'react-native';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { palette } from '@/foundation/theme/palette';
import {
  type BrandButtonStyles,
  tamselStyles,
  vevozaDuroduStyles,
} from '@/foundation/theme/styles/buttonStyles';
import { CTAButtonTypes } from './types';

export const brandStyles = getBrandObject<BrandButtonStyles>({
  vevozadurodu: vevozaDuroduStyles,
  tamsel: tamselStyles,
});

type TypeStyle = Pick<ViewStyle, 'backgroundColor' | 'borderColor'>;

/**
 * Fill and border share one colour, so the border does not stand out.
 */
const primary = { backgroundColor: palette.buttonPrimary, borderColor: palette.buttonPrimary };
const payment = { backgroundColor: palette.buttonSecondary, borderColor: palette.separatorPrimary };

/**
 * `Record` makes the compiler ask for an entry when a type is added. The apple entry keeps the
 * payment border and replaces only the fill, which works because the spread comes first.
 */
const typeStyles: Record<CTAButtonTypes, TypeStyle> = {
  [CTAButtonTypes.primary]: primary,
  [CTAButtonTypes.secondary]: {
    backgroundColor: palette.buttonSecondary,
    borderColor: palette.buttonBorderSecondary,
  },
  [CTAButtonTypes.wishlist]: {
    backgroundColor: palette.systemBackgroundPrimary,
    borderColor: palette.buttonBorderSecondary,
  },
  [CTAButtonTypes.apple]: { ...payment, backgroundColor: palette.systemBackgroundPrimary },
  [CTAButtonTypes.paypal]: payment,
  [CTAButtonTypes.klarna]: payment,
  [CTAButtonTypes.klarnaSecondary]: payment,
  [CTAButtonTypes.klarnaExpress]: payment,
  [CTAButtonTypes.empty]: { backgroundColor: '#6B6B6B', borderColor: '#6B6B6B' },
};

/**
 * The default covers a missing type, and `??` covers a value outside the table.
 */
export const setTypeStyle = (type = CTAButtonTypes.primary): TypeStyle => typeStyles[type] ?? primary;
