/*
 * Shows the wardrobe's filters as a radio group that rises in on the landing page and fades away
 * when a piece is chosen. The group stays mounted while hidden, so both directions can be
 * animated.
 */
import { Animated, Pressable, StyleSheet, Text } from 'react-native';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { useEasedValue } from '@/foundation/hooks/useEasedValue';
import type { FilterLabel } from './divisionFilters';
import { riseStyle } from './Rising';
import { lettering, TRANSITION_DISTANCE, TRANSITION_MS } from './wardrobeLook';

interface Props {
  /**
   * Labels double as React keys, so they must be unique.
   */
  filterOptions: FilterLabel[];
  selectedFilter: FilterLabel;
  setSelectedFilter: (label: FilterLabel) => void;
  shouldShow: boolean;
}

export function Filters({ filterOptions, selectedFilter, setSelectedFilter, shouldShow }: Props) {
  // Follows shouldShow between 0 and 1, and riseStyle turns it into opacity and offset. The hook
  // stands above the early return because hooks must run in the same order on each render.
  const shown = useEasedValue(shouldShow ? 1 : 0, { duration: TRANSITION_MS });
  if (filterOptions.length === 0) return null;

  return (
    <Animated.View
      role="radiogroup"
      aria-hidden={!shouldShow}
      style={[styles.row, !shouldShow && styles.collapsed, riseStyle(shown, TRANSITION_DISTANCE)]}
    >
      {filterOptions.map((label) => (
        <Pressable
          key={label}
          role="radio"
          aria-checked={label === selectedFilter}
          disabled={!shouldShow}
          hitSlop={HIT_SLOP}
          onPress={() => setSelectedFilter(label)}
          style={[styles.option, label !== selectedFilter && styles.unselected]}
        >
          <Text style={lettering.name}>{label}</Text>
        </Pressable>
      ))}
    </Animated.View>
  );
}

/**
 * The collapsed style takes effect at once, so the content below gets the room while the options
 * are still fading. As they stay mounted, presses are also blocked here and by disabled.
 */
const styles = StyleSheet.create({
  // Large text takes two lines.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-start',
    justifyContent: 'center',
    columnGap: 24,
  },
  collapsed: { height: 0, pointerEvents: 'none' },
  option: { minHeight: 40, justifyContent: 'center' },
  unselected: { opacity: 0.5 },
});
