/*
 * Draws progress as a row of markers with connecting rules between them. `StepLine` walks the
 * entries and places a rule before each one but the first, while `Marker` picks the check, the
 * circle or the dot by comparing the position with `currentStep`. Neither holds state nor handles
 * presses.
 */
import { Fragment, type ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { palette } from '@/qvcomponents/theme/theme';
import { tr, trKeys } from '@/qvcomponents/translations';

const checkImage = require('@/assets/kit/check.png');

/**
 * Shared by the circles and the row around the dot. Equal heights keep the default markers
 * centered on the same line as the rules.
 */
const MARKER_SIZE = 30;
const TITLE_WIDTH = 100;

/** A title, or a title with the step's number or short mark. */
type StepEntry = string | { id: string | number; name: string };

export interface StepLineProps {
  /**
   * Order matters, as an entry's index is what gets compared with `currentStep`.
   */
  stepTitles: readonly StepEntry[];
  /** Counted from 0. The steps before it are finished. */
  currentStep: number;
  /**
   * This and the next two replace the whole default marker, including its style and, for a
   * finished step, its spoken label.
   */
  renderComplete?: (entry: StepEntry) => ReactNode;
  renderActive?: (entry: StepEntry) => ReactNode;
  renderIncomplete?: (entry: StepEntry) => ReactNode;
  style?: StyleProp<ViewStyle>;
  completedStyle?: StyleProp<ViewStyle>;
  currentStyle?: StyleProp<ViewStyle>;
  incompleteStyle?: StyleProp<ViewStyle>;
  defaultTextStyle?: StyleProp<TextStyle>;
  currentTextStyle?: StyleProp<TextStyle>;
}

/**
 * For four entries, a `currentStep` of 4 gives four checks, and -1 gives four dots, because no
 * position is then lower or equal. The finished marker has an explicit role and label, since an
 * image of a check would tell a screen reader nothing.
 */
function Marker({
  entry,
  position,
  currentStep,
  ...props
}: StepLineProps & { entry: StepEntry; position: number }) {
  if (position < currentStep)
    return props.renderComplete ? (
      props.renderComplete(entry)
    ) : (
      <View
        accessible
        role="img"
        aria-label={tr.string(trKeys.keldane.step.announcements.stepCompleted)}
        style={[styles.circle, styles.finished, props.completedStyle]}
      >
        <Image source={checkImage} resizeMode="contain" style={styles.check} />
      </View>
    );

  // An object entry shows its `id` in the circle, so { id: 3, name: 'Payment' } puts 3 there and
  // the name below.
  if (position === currentStep)
    return props.renderActive ? (
      props.renderActive(entry)
    ) : (
      <View style={[styles.circle, styles.current, props.currentStyle]}>
        <Text style={styles.mark}>{typeof entry === 'string' ? entry : entry.id}</Text>
      </View>
    );

  return props.renderIncomplete ? (
    props.renderIncomplete(entry)
  ) : (
    <View style={styles.dotRow}>
      <View style={[styles.dot, props.incompleteStyle]} />
    </View>
  );
}

/** Markers joined by rules, each with its title below. */
export function StepLine(props: StepLineProps) {
  return (
    <View style={[styles.container, props.style]}>
      {props.stepTitles.map((entry, position) => {
        const title = typeof entry === 'string' ? entry : entry.name;
        const key = `step-indicator-step-${position}`;
        // `false` for the other steps, which a style list skips. It stands last in that list, so
        // the current look overrides `defaultTextStyle`.
        const currentLook = position === props.currentStep && [styles.currentTitle, props.currentTextStyle];
        return (
          <Fragment key={key}>
            {position > 0 && <View style={styles.rule} />}
            <View style={styles.step}>
              <Marker {...props} entry={entry} position={position} />
              <Text style={[styles.title, props.defaultTextStyle, currentLook]}>{title}</Text>
            </View>
          </Fragment>
        );
      })}
    </View>
  );
}

/**
 * Titles are positioned absolutely below the markers, so their width does not push the markers
 * apart or shift the rules. They also take up no layout height, and the container's bottom padding
 * of 45 makes the room they need. A change to the title's size or margin should be checked against
 * that padding.
 */
const styles = StyleSheet.create({
  container: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 40,
    paddingTop: 10,
    paddingBottom: 45,
  },
  step: { alignItems: 'center' },
  rule: { flex: 1, height: 1, backgroundColor: palette.secondary },
  circle: {
    width: MARKER_SIZE,
    height: MARKER_SIZE,
    borderRadius: MARKER_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  finished: { borderWidth: 1, borderColor: palette.primary, backgroundColor: palette.background },
  check: { width: 16, height: 16 },
  current: { backgroundColor: palette.secondary },
  mark: { fontSize: 15, fontWeight: 'bold', letterSpacing: 0.5, color: palette.onPrimary },
  dotRow: { height: MARKER_SIZE, justifyContent: 'center' },
  dot: { width: 11, height: 11, borderRadius: 5.5, backgroundColor: palette.secondary },
  title: {
    position: 'absolute',
    top: '100%',
    width: TITLE_WIDTH,
    marginTop: 5,
    fontSize: 13,
    fontWeight: '400',
    letterSpacing: 0.5,
    textAlign: 'center',
    color: palette.secondary,
  },
  currentTitle: { fontWeight: '600', color: palette.secondary },
});
