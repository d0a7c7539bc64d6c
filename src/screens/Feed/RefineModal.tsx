/*
 * Lets the shopper pick feed refinements in a half-height sheet. The picks live in local state
 * that starts from the stored choice, and nothing outside changes until onClose is called with a
 * selection. The offered list comes from a query whose fixed key lets the button load it ahead and
 * the sheet reuse the result. The caller does the saving and hides the sheet by setting isActive
 * to false.
 */
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { feedRefinementClickAnalyticsEvent } from '@/analytics/events/engagement';
import { engagementService } from '@/commerce/engagement/fetchEngagementInbox';
import type { FeedRefinement } from '@/commerce/records/engagement';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { CloseIconButton } from '@/components/IconButton/CloseIconButton';
import { ReadState } from '@/components/ReadState/ReadState';
import { HIT_SLOP, HIT_SLOP_LARGE, SCREEN_HEIGHT } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { ModalHalfScreen } from '@/qvcomponents/ModalHalfScreen';

/** Refinements that could not be had are asked for again by whatever needs them next. */
export const useOfferedRefinements = () =>
  useQuery({ queryKey: ['feed-refinements'], queryFn: () => engagementService.getRefinements() });

/**
 * Capped at 600, but with at least 40 of the screen left free above: a height of 568 gives 528,
 * and 844 gives 600.
 */
const HEIGHT = Math.min(600, SCREEN_HEIGHT - 40);

interface RefineModalProps {
  isActive: boolean;
  selectedRefineValue: FeedRefinement[];
  /** Without a selection, nothing is to change. */
  onClose: (selection?: FeedRefinement[]) => void;
}

/** Mounted with each opening, so that it always starts from the stored choice. */
function Choices({ selectedRefineValue, onClose }: Omit<RefineModalProps, 'isActive'>) {
  // The same query key as the button's call means one cached result serves both, and a press of
  // retry here refreshes the button's copy too.
  const offered = useOfferedRefinements();
  // useState reads its argument at mount and ignores later values, so a change in the store does
  // not disturb picks in progress.
  const [selection, setSelection] = useState(selectedRefineValue);
  // Matching goes by id because the stored and the offered refinements can be different objects
  // for the same choice.
  const isSelected = ({ id }: FeedRefinement) => selection.some((each) => each.id === id);

  // From a and b, pressing a leaves b, while pressing c gives a, b and c in the order of pressing.
  // New arrays are built because React skips a render when it is handed the same one. The click
  // event is sent for a pick, not for its removal.
  const toggle = (refinement: FeedRefinement) => {
    if (isSelected(refinement)) return setSelection(selection.filter(({ id }) => id !== refinement.id));
    feedRefinementClickAnalyticsEvent(refinement.title);
    setSelection([...selection, refinement]);
  };

  // There are three ways out: the close icon passes nothing, apply passes the picks even if there
  // are none, and reset passes an empty array at once without a further press on apply. Header and
  // footer stand outside ReadState, so the sheet can still be closed while the list is loading or
  // has failed.
  return (
    <>
      <View style={styles.header}>
        <BrandText role="heading" style={styles.label}>
          {string(keys.refine.header)}
        </BrandText>
        <CloseIconButton hitSlop={HIT_SLOP_LARGE} onPress={() => onClose()} />
      </View>
      <ReadState read={offered}>
        {(refinements) => (
          <ScrollView contentContainerStyle={styles.rows}>
            {refinements.map((refinement) => (
              <Pressable
                key={refinement.id}
                role="checkbox"
                aria-checked={isSelected(refinement)}
                onPress={() => toggle(refinement)}
                style={[styles.row, isSelected(refinement) && styles.selectedRow]}
              >
                <BrandText style={[styles.label, isSelected(refinement) && styles.selectedLabel]}>
                  {refinement.title}
                </BrandText>
              </Pressable>
            ))}
          </ScrollView>
        )}
      </ReadState>
      <View style={styles.footer}>
        <CTAButton
          type={CTAButtonTypes.secondary}
          text={string(keys.refine.apply, { count: selection.length })}
          handleOnPress={() => onClose(selection)}
        />
        <Pressable role="button" hitSlop={HIT_SLOP} onPress={() => onClose([])} style={styles.reset}>
          <BrandText style={styles.label}>{string(keys.refine.reset)}</BrandText>
        </Pressable>
      </View>
    </>
  );
}

/**
 * The visible flag is split off for the modal, and the rest goes to the choices. The dismissal
 * request is wrapped so that no argument from the modal can reach onClose and be taken for a
 * selection.
 */
export function RefineModal({ isActive, ...choices }: RefineModalProps) {
  return (
    <ModalHalfScreen
      visible={isActive}
      height={HEIGHT}
      accessibilityLabel={string(keys.refine.header)}
      closesByButtonsOnly
      onRequestClose={() => choices.onClose()}
    >
      <Choices {...choices} />
    </ModalHalfScreen>
  );
}

/**
 * The selected styles come later in the style arrays and so override the plain background and text
 * colour.
 */
const styles = StyleSheet.create({
  header: {
    minHeight: 66,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
  },
  label: { fontSize: textSize.label, letterSpacing: 1, textTransform: 'uppercase' },
  rows: { gap: 10, paddingHorizontal: 20 },
  row: {
    minHeight: 52,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.systemBackgroundSecondary,
  },
  selectedRow: { backgroundColor: palette.buttonPrimary },
  selectedLabel: { color: palette.textButtonLabelPrimary },
  footer: { gap: 20, padding: 20, paddingBottom: 40 },
  reset: { alignSelf: 'center' },
});
