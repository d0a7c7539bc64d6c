/*
 * Lightens a colour by moving its channels `percent` of the way towards 255.
 */
import { blend } from '@/qvcomponents/theme/shades';

export const lighten = (color: string, percent: number) => blend(color, 255, percent);
