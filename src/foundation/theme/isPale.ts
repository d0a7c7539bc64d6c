import { type ColorValue, processColor } from 'react-native';

/** Whether a colour is nearer to white than to black. */
export function isPale(color: ColorValue | undefined): boolean {
  const argb = processColor(color);
  if (typeof argb !== 'number') return false;
  const channel = (shift: number) => (argb >> shift) & 0xff;
  return 0.3 * channel(16) + 0.59 * channel(8) + 0.11 * channel(0) > 0x80;
}
