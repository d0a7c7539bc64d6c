import { memo } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import { styles as tileStyles } from '@/features/tiles/ProductTile/productTileStyles';
import { withBrand } from '@/foundation/brand/withBrand';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { usePulse } from '@/foundation/hooks/usePulse';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';

const PULSE_MS = 500;

interface GhostProps {
  promo?: boolean;
  availability?: boolean;
}

const Bar = (size: { width: number; height: number }) => <View style={[styles.shape, size]} />;

function PIPGhost({ promo, availability }: GhostProps) {
  return (
    <View style={tileStyles.productItemWrapper}>
      <View style={[styles.shape, tileStyles.productItemImage]} />
      <View style={styles.lines}>
        <Bar width={99} height={11} />
        <Bar width={99} height={9} />
        <Bar width={99} height={9} />
        {availability ? <Bar width={125} height={11} /> : null}
        {promo ? <Bar width={111} height={9} /> : null}
        {promo ? <Bar width={111} height={9} /> : null}
        {featureEnabled(Features.WISHLIST) ? (
          <Image source={assetsImages.wishlistIconDeactive} resizeMode="contain" style={styles.heart} />
        ) : null}
      </View>
    </View>
  );
}

const TamselPIPGhost = () => <View style={[styles.shape, tileStyles.productItemImage, styles.card]} />;

const GhostTile = withBrand<GhostProps>(TamselPIPGhost, PIPGhost);

/** Stands in for a grid that is loading. */
export const GridGhost = memo(function GridGhost({ isGridBreakLayout }: { isGridBreakLayout: boolean }) {
  const opacity = usePulse(0.5, PULSE_MS);
  return (
    <Animated.View testID="grid-ghost" aria-busy style={[styles.grid, { opacity }]}>
      <GhostTile promo availability />
      <GhostTile />
      {isGridBreakLayout ? null : <GhostTile availability />}
      {isGridBreakLayout ? null : <GhostTile availability />}
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  shape: { backgroundColor: palette.imageBackground },
  lines: { gap: 9, padding: 15 },
  heart: { position: 'absolute', top: 15, right: 15, width: 10, height: 10 },
  card: { marginBottom: 47, borderRadius: 4 },
});
