/*
 * Encodes a string as a QR code and draws its dark modules as one SVG path on a white square. The
 * drawing counts in modules, and the view box scales it to the requested size.
 */
import { range } from 'es-toolkit/math/range';
import qrcode from 'qrcode-generator';
import { memo } from 'react';
import { View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';

/** Scanners need this many light modules around the code. */
const QUIET_ZONE = 4;
const SMALLEST_THAT_FITS = 0;

export const QRCode = memo(function QRCode({
  value,
  size,
  label,
}: {
  value: string;
  size: number;
  label: string;
}) {
  const code = qrcode(SMALLEST_THAT_FITS, 'M');
  code.addData(value);
  code.make();

  const places = range(code.getModuleCount());
  // A code of 21 modules gives a side of 21 + 2 * 4 = 29.
  const side = places.length + 2 * QUIET_ZONE;
  // Row 0, column 0 becomes "M4,4h1v1h-1z", a unit square just inside the margin.
  const darkModules = places.flatMap((row) =>
    places
      .filter((column) => code.isDark(row, column))
      .map((column) => `M${column + QUIET_ZONE},${row + QUIET_ZONE}h1v1h-1z`),
  );

  return (
    <View accessible role="img" aria-label={label}>
      <Svg width={size} height={size} viewBox={`0 0 ${side} ${side}`}>
        <Rect width={side} height={side} fill="#FFFFFF" />
        <Path d={darkModules.join('')} fill="#000000" />
      </Svg>
    </View>
  );
});
