/*
 * Shows how many refinements are in force and opens the sheet that changes them. The chosen list
 * comes from the store and the offered list from a query shared with the sheet; an effect passes
 * the offered list on to load the stored choice. The sheet answers through onClose, which saves a
 * selection to the store, and the new count then comes back through the selector.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FeedRefinement } from '@/commerce/records/engagement';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { recordFailure } from '@/platform/failures/recordFailure';
import { getFeedRefinements, saveFeedRefinements } from '@/state/discover/feedRefinements';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getTamselFeedRefinements } from '@/state/selectors/discover';
import { RefineModal, useOfferedRefinements } from './RefineModal';

export function RefineButton() {
  const dispatch = useAppDispatch();
  const chosen = useAppSelector(getTamselFeedRefinements);
  // Ahead of the press.
  const { data: offered } = useOfferedRefinements();
  const [isOpen, setIsOpen] = useState(false);
  const isRefined = chosen.length > 0;

  // This runs on mount, when offered may still be undefined, and again when the query's data
  // arrives or changes. A failure is recorded and the button stays usable.
  useEffect(() => {
    getFeedRefinements(dispatch, offered).catch(recordFailure);
  }, [dispatch, offered]);

  // Undefined means leave things as they are, but an empty array is truthy and is saved, which is
  // how a reset clears the choice. The sheet closes without waiting for the save, and a failed
  // save is logged.
  const onClose = (selection?: FeedRefinement[]) => {
    if (selection) saveFeedRefinements(dispatch, selection).catch(logError);
    setIsOpen(false);
  };

  return (
    <View style={styles.row}>
      <CTAButton
        type={isRefined ? CTAButtonTypes.secondary : CTAButtonTypes.primary}
        text={
          isRefined
            ? string(keys.refine.ctaActiveTitle, { count: chosen.length })
            : string(keys.refine.ctaTitle)
        }
        icon={assetsImages.refineFilter}
        iconStyle={[
          styles.icon,
          { tintColor: isRefined ? palette.textPrimary : palette.textButtonLabelPrimary },
        ]}
        handleOnPress={() => setIsOpen(true)}
        style={[styles.button, isRefined && styles.refined]}
      />
      <RefineModal isActive={isOpen} selectedRefineValue={chosen} onClose={onClose} />
    </View>
  );
}

/**
 * The row spans the full width to centre a 164-wide button. With box-none the row itself takes no
 * touches, so the stories on either side of the button can still be pressed.
 */
const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    bottom: 20,
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  button: { width: 164, minHeight: 48 },
  refined: { backgroundColor: palette.systemBackgroundPrimary },
  icon: { width: 16, height: 16, marginRight: 10 },
});
