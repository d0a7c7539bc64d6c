/*
 * Draws four placeholder tiles, or two in a grid-break layout, while products load. Sizes derive
 * from the screen width once, when the module loads, and both brand variants share the cell width.
 * The flags on a tile decide which text bars it has and how tall it is.
 */
import { compact } from 'es-toolkit/array/compact';
import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { withBrand } from '@/foundation/brand/withBrand';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { ProductContentLoader, type Shape } from '@/qvcomponents/ProductContentLoader';

/**
 * On a screen 390 wide this is floor(389 / 2) = 194. Two cells take 388, and the grid's
 * space-between puts the remaining 2 between them.
 */
const cellWidth = Math.floor((SCREEN_WIDTH - 1) / 2);
/**
 * Takes off 11 on each side, which matches the shape's left offset: 194 gives 172.
 */
const tamselImageWidth = cellWidth - 22;
/**
 * Keeps the ratio of 187 to 233: a width of 172 gives floor(214.3) = 214.
 */
const tamselImageHeight = Math.floor((tamselImageWidth * 233) / 187);
const tamselContainerMargin = 47;

interface GhostProps {
  promo?: boolean;
  availability?: boolean;
}

/**
 * The image is a square of cellWidth, so its height is also where the text starts: with a cell of
 * 194, a belowImage of 35 puts the bar's top at 229.
 */
const bar = (belowImage: number, width: number, height: number): Shape => ({
  left: 15,
  top: cellWidth + belowImage,
  width,
  height,
});

function PIPGhost({ promo, availability }: GhostProps) {
  // An absent flag leaves undefined or false in the list, which compact removes. The bars have
  // fixed places, so without availability the promo bars do not move up.
  const shapes = compact([
    { left: 0, top: 0, width: cellWidth, height: cellWidth },
    bar(15, 99, 11),
    bar(35, 99, 9),
    bar(53, 99, 9),
    availability && bar(76, 125, 11),
    promo && bar(96, 111, 9),
    promo && bar(114, 111, 9),
  ]);
  return (
    <View style={styles.cell}>
      <ProductContentLoader contentHeight={cellWidth + (promo ? 165 : 130)} shapes={shapes} />
      {featureEnabled(Features.WISHLIST) ? (
        <Image source={assetsImages.wishlistIconDeactive} resizeMode="contain" style={styles.heart} />
      ) : null}
    </View>
  );
}

/**
 * Made once outside the component, so each render passes the same array.
 */
const TAMSEL_SHAPES = [
  { left: 11, top: 0, width: tamselImageWidth, height: tamselImageHeight, borderRadius: 4 },
];

const TamselPIPGhost = () => (
  <ProductContentLoader
    contentHeight={tamselImageHeight + tamselContainerMargin}
    shapes={TAMSEL_SHAPES}
    style={styles.cell}
  />
);

/**
 * Both variants must accept GhostProps, though the first one ignores them and looks the same for
 * every tile.
 */
const GhostTile = withBrand<GhostProps>(TamselPIPGhost, PIPGhost);

/** Stands in for a grid that is loading. */
export const GridGhost = memo(function GridGhost({ isGridBreakLayout }: { isGridBreakLayout: boolean }) {
  // The tiles wrap two to a row, so leaving out the last two removes the whole second row.
  return (
    <View testID="grid-ghost" aria-busy style={styles.grid}>
      <GhostTile promo availability />
      <GhostTile />
      {isGridBreakLayout ? null : <GhostTile availability />}
      {isGridBreakLayout ? null : <GhostTile availability />}
    </View>
  );
});

/**
 * The heart starts level with the first text bar, at cellWidth + 15, and mirrors the bars' left
 * inset of 15 on the right.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  cell: { width: cellWidth },
  heart: { position: 'absolute', top: cellWidth + 15, right: 15, width: 10, height: 10 },
});
