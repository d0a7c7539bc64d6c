/*
 * Draws a fit rating as a square marker on a bar of four parts, with a caption at each end. Marker
 * positions are worked out once, at import, from the screen's width, and the rating merely picks
 * one of them.
 */
import { StyleSheet, Text, View } from 'react-native';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

const WIDTH = SCREEN_WIDTH - 40;
const INDICATOR = 12;
/**
 * Four parts have three dividers, where the marks for 2, 3 and 4 sit; 1 and 5 lie flush with the
 * ends.
 */
const STEPS = [1, 2, 3, 4];

/**
 * Turns a centre into a left edge. On a screen 390 wide, WIDTH is 350, so the marks 1 to 5 start
 * at 0, 81.5, 169, about 257 and 338.
 */
const centredOn = (x: number) => x - INDICATOR / 2;
const MIDDLE = centredOn(WIDTH / 2);
const LEFT_EDGES: Partial<Record<number, number>> = {
  1: 0,
  2: centredOn(WIDTH / 4),
  4: centredOn(WIDTH / 1.33),
  5: WIDTH - INDICATOR,
};

/** Where the author places the piece between 1, too small, and 5, too large. */
export function ReviewFit({ fit }: { fit: number }) {
  const title = string(keys.reviews.fit);
  // Whatever is not 1, 2, 4 or 5, including NaN and fractions, is read out as 3, matching the
  // fallback to MIDDLE below. That fallback needs ??, since the edge of 1 is a valid 0.
  const value = fit in LEFT_EDGES ? fit : 3;

  return (
    <View style={styles.scale}>
      <Text style={styles.title}>{title}</Text>
      <View accessible role="img" aria-label={`${title}: ${value}/5`} style={styles.track}>
        <View style={styles.bar}>
          {STEPS.map((step) => (
            <View key={step} style={[styles.step, step > 1 && styles.divided]} />
          ))}
        </View>
        <View style={[styles.indicator, { left: LEFT_EDGES[fit] ?? MIDDLE }]} />
      </View>
      <View style={styles.ends}>
        <Text style={styles.end}>{string(keys.reviews.small)}</Text>
        <Text style={styles.end}>{string(keys.reviews.large)}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  scale: { gap: 6 },
  title: fontStyle('small', { fontSize: textSize.label }),
  track: { height: INDICATOR, justifyContent: 'center' },
  bar: {
    height: 8,
    flexDirection: 'row',
    borderRadius: 4,
    borderWidth: 1,
    borderColor: palette.separatorPrimary,
  },
  step: { flex: 1 },
  divided: { borderLeftWidth: 1, borderColor: palette.separatorPrimary },
  indicator: {
    position: 'absolute',
    width: INDICATOR,
    height: INDICATOR,
    backgroundColor: palette.buttonPrimary,
  },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  end: fontStyle('small', { color: palette.textSecondary }),
});
