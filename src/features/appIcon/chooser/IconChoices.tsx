/*
 * Draws the icons on offer as tiles and reports a press to the parent, which owns the selection.
 * The number of tiles that fit the screen decides between a plain row and a carousel, and both use
 * the same tile. The one state held here is the page that the carousel has reached, which sets the
 * width of the progress bar.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import type { AppIcon } from '@/features/appIcon/appIconsSet';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { LimitedText } from '@/platform/text/LimitedText';
import { maxGrowth } from '@/platform/text/maxGrowth';
import { MultiCarousel } from '@/qvcomponents/MultiCarousel/MultiCarousel';

const SLIDER_ITEM_WIDTH = 80;
/**
 * The two ends together: the carousel gets half of it, 12, on each side.
 */
const SLIDER_WRAPPER_INDENT = 24;
/**
 * A screen 390 wide holds 4 tiles: 366 / 80 is 4.575, rounded down. Six icons then make two pages,
 * and need a width of 504 to stand in one row.
 */
const ICONS_PER_PAGE = Math.floor((SCREEN_WIDTH - SLIDER_WRAPPER_INDENT) / SLIDER_ITEM_WIDTH);

interface Props {
  icons: AppIcon[];
  selectedIcon: AppIcon | undefined;
  onSelect: (icon: AppIcon) => void;
}

/** One centred row where the icons fit the screen, else pages over a progress track. */
export function IconChoices({ icons, selectedIcon, onSelect }: Props) {
  // Counted from 1, so the bar is part filled from the start: 50% on the first of two pages. The
  // width is capped at 100% should the carousel report an index past the last page.
  const [page, setPage] = useState(1);
  const pageCount = Math.ceil(icons.length / ICONS_PER_PAGE);

  // The selected tile is found by object identity and is disabled, so a second press on it reports
  // nothing.
  const renderTile = (icon: AppIcon) => (
    <Pressable
      key={icon.name}
      role="button"
      aria-label={`${string(keys.accessibilityLabels.appIcon)}, ${icon.title}`}
      disabled={icon === selectedIcon}
      onPress={() => onSelect(icon)}
      style={styles.tile}
    >
      <View style={[styles.frame, icon === selectedIcon && styles.selected]}>
        <Image source={icon.imageSource} style={styles.image} />
      </View>
      <LimitedText maxFontSizeMultiplier={maxGrowth.title} style={styles.title}>
        {icon.title}
      </LimitedText>
    </Pressable>
  );

  // An empty list gives 0 pages and ends here too, with an empty row and no division by zero
  // below.
  if (pageCount <= 1) return <View style={styles.row}>{icons.map(renderTile)}</View>;
  return (
    <View style={styles.pages}>
      <MultiCarousel
        hidePageIndicator
        data={icons}
        itemWidth={SLIDER_ITEM_WIDTH}
        keyExtractor={({ name }) => name}
        renderItem={({ item }) => renderTile(item)}
        contentContainerStyle={styles.ends}
        onSlideChange={({ nextIndex }) => setPage(nextIndex + 1)}
      />
      <View style={styles.track}>
        <View style={[styles.progress, { width: `${Math.min(page / pageCount, 1) * 100}%` }]} />
      </View>
    </View>
  );
}

/**
 * The 2-point border leaves 68 inside the 72 frame, enough for the 64 picture, so selecting a tile
 * moves nothing.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  pages: { alignSelf: 'stretch', gap: 16 },
  ends: { paddingHorizontal: SLIDER_WRAPPER_INDENT / 2 },
  tile: { width: SLIDER_ITEM_WIDTH, alignItems: 'center', gap: 6 },
  frame: { width: 72, height: 72, alignItems: 'center', justifyContent: 'center', borderRadius: 18 },
  selected: { borderWidth: 2, borderColor: palette.textPrimary },
  image: { width: 64, height: 64, borderRadius: 14 },
  title: fontStyle('small', { textAlign: 'center' }),
  track: { height: 2, marginHorizontal: 20, backgroundColor: '#A8A8A8' },
  progress: { height: 2, backgroundColor: palette.textPrimary },
});
