/*
 * Draws a made-up town as an SVG from a single number. Fractions derived from the seed choose the
 * kind of each block, the tilt and mirroring of the grid and the row of the park. Blocks of one
 * kind share one path, and the park, boulevard, river and two cross streets are painted over them,
 * so the order of the shapes matters. While the seed stays the same, memo spares the redrawing.
 */
import { range } from 'es-toolkit/math/range';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { G, Path, Rect } from 'react-native-svg';

const COLOURS = { road: '#FFFFFF', block: '#ECEBE7', built: '#E3E1DB', park: '#DAE3D3', water: '#CFDAE4' };
const BLOCK = { width: 46, height: 24 };
/**
 * Stroked three times, 74, 64 and 52 wide, which leaves 5 units of road and 6 of green on each
 * bank.
 */
const RIVER = 'M-190,-330 C-110,-190 -215,-90 -175,20 S-70,170 -135,330';

/** A fraction that looks random, yet is always the same for the same numbers. */
function noise(seed: number, column = 0, row = 0): number {
  const wave = Math.sin(seed * 12.9898 + column * 78.233 + row * 37.719) * 43758.5453;
  // Taking off the floor keeps negative waves between 0 and 1 too: -2.3 gives 0.7.
  return wave - Math.floor(wave);
}

/** Every third street is an avenue, and wider. */
function blockOutline(column: number, row: number): string {
  // A block gives up room for the street on its left and top only. Block 0,0 starts at 5,5 and
  // measures 41 by 19.
  const left = column % 3 === 0 ? 5 : 2.5;
  const top = row % 5 === 0 ? 5 : 2.5;
  const width = BLOCK.width - left;
  return `M${column * BLOCK.width + left},${row * BLOCK.height + top}h${width}v${BLOCK.height - top}h${-width}z`;
}

function blocksByKind(seed: number) {
  const outlines = { block: '', built: '', park: '' };
  // The end is left out, so columns run from -7 to 6 and rows from -13 to 12. That reaches at
  // least 312 units from the centre, past the view's corners at 283, so no tilt bares them.
  for (const column of range(-7, 7)) {
    for (const row of range(-13, 13)) {
      const chance = noise(seed, column, row);
      const kind = chance < 0.035 ? 'park' : chance < 0.36 ? 'built' : 'block';
      outlines[kind] += blockOutline(column, row);
    }
  }
  return outlines;
}

/** An imagined town, with a river, a park and a boulevard. Each seed gives another one. */
export const Streets = memo(function Streets({ seed }: { seed: number }) {
  const outlines = blocksByKind(seed);
  // From 12 up to 36 degrees. Columns 50 to 52 lie outside the grid, so these draws do not reuse a
  // block's fraction.
  const angle = 12 + noise(seed, 50) * 24;
  const side = noise(seed, 51) < 0.5 ? 1 : -1;
  // The park covers columns 1 and 2 and three rows, from -5 or from 2.
  const parkRow = noise(seed, 52) < 0.5 ? -5 : 2;

  return (
    <View aria-hidden style={StyleSheet.absoluteFill}>
      <Svg width="100%" height="100%" viewBox="-200 -200 400 400" preserveAspectRatio="xMidYMid slice">
        <Rect x={-200} y={-200} width={400} height={400} fill={COLOURS.road} />
        <G transform={`scale(${side} 1) rotate(${angle})`}>
          <Path d={outlines.block} fill={COLOURS.block} />
          <Path d={outlines.built} fill={COLOURS.built} />
          <Path d={outlines.park} fill={COLOURS.park} />
          <G transform={`translate(${BLOCK.width + 2.5} ${parkRow * BLOCK.height + 2.5})`}>
            <Rect width={BLOCK.width * 2 - 2.5} height={BLOCK.height * 3 - 2.5} fill={COLOURS.park} />
            <Path
              d="M0,52 C30,60 28,16 52,20 S76,46 90,30"
              stroke={COLOURS.road}
              strokeWidth={1.2}
              fill="none"
            />
            <Rect x={50} y={42} width={26} height={15} rx={7.5} fill={COLOURS.water} />
          </G>
          <Path d="M-60,-330 L10,0 L45,330" stroke={COLOURS.road} strokeWidth={7} fill="none" />
          <Path d={RIVER} stroke={COLOURS.road} strokeWidth={74} fill="none" />
          <Path d={RIVER} stroke={COLOURS.park} strokeWidth={64} fill="none" />
          <Path d={RIVER} stroke={COLOURS.water} strokeWidth={52} fill="none" />
          <Path d="M-330,-117.5 H-90 M-330,122.5 H-60" stroke={COLOURS.road} strokeWidth={5} />
        </G>
      </Svg>
    </View>
  );
});
