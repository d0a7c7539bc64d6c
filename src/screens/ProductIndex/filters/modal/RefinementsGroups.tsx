/*
 * Shows each refinement that passes filterRefinementsList as an accordion of pills, and turns a
 * press into a complete new selection for the parent. What is selected comes from the props on
 * each render. The one thing kept here is the id of the group that was just opened, which links an
 * accordion's toggle to the layout events that follow, so that only this group's frames reach
 * onGroupUnfold.
 */
import { useRef } from 'react';
import { type LayoutRectangle, View } from 'react-native';
import { plpFilterEngagementAnalyticsEvent } from '@/analytics/events/listing';
import type { ProductIndexRefinement, SelectedRefinements } from '@/commerce/records/listing';
import { SelectionAccordion } from '@/components/Accordion/SelectionAccordion';
import { OptionPillButton } from '@/components/OptionPills/OptionPillButton';
import { OptionPillButtonContainer } from '@/components/OptionPills/OptionPillButtonContainer';
import { keys, string } from '@/foundation/i18n/i18n';
import {
  checkIsColorRefinement,
  checkRefinementValueIsSelected,
  filterRefinementsList,
  filterRefinementValues,
  getCountSelectedRefinementValues,
  getNewQueryRefinements,
} from '@/screens/ProductIndex/filters/refinements';

interface RefinementsGroupsProps {
  activatedRoutePath?: string;
  refinements: ProductIndexRefinement[];
  selectedRefinements: SelectedRefinements;
  updateRefinements: (refinements: SelectedRefinements) => void;
  /** Follows the frame of a group that the shopper has just opened, which may lie under the footer. */
  onGroupUnfold: (frame: LayoutRectangle) => void;
}

export function RefinementsGroups({
  activatedRoutePath,
  refinements,
  selectedRefinements,
  updateRefinements,
  onGroupUnfold,
}: RefinementsGroupsProps) {
  // A ref and not state: the layout handlers must see the latest id at once, and nothing on screen
  // depends on it, so a change needs no render.
  const unfoldingId = useRef<string>(undefined);

  const pick = ({ id, title }: ProductIndexRefinement, value: string) => {
    // A pick may change a group's height. With the id cleared, the layout that follows is not
    // passed on, and the list does not scroll under the shopper's finger.
    unfoldingId.current = undefined;
    void plpFilterEngagementAnalyticsEvent(title, value, activatedRoutePath);
    updateRefinements(getNewQueryRefinements(value, id, selectedRefinements));
  };

  return filterRefinementsList(refinements, selectedRefinements).map((refinement) => (
    <View
      key={refinement.id}
      onLayout={({ nativeEvent }) =>
        unfoldingId.current === refinement.id && onGroupUnfold(nativeEvent.layout)
      }
    >
      <SelectionAccordion
        onToggle={(isOpen) => {
          // The id outlives the toggle because an opening group can be laid out several times as
          // it grows. Its frames are passed on until a pick or another toggle changes the id.
          unfoldingId.current = isOpen ? refinement.id : undefined;
        }}
        title={refinement.title}
        titleCount={getCountSelectedRefinementValues(refinement.id, selectedRefinements)}
      >
        <OptionPillButtonContainer multiline>
          {filterRefinementValues(refinement.id, refinement.values).map(({ value, title, count }) => (
            <OptionPillButton
              key={value}
              value={value}
              title={title}
              count={count}
              isColor={checkIsColorRefinement(refinement.id)}
              isSelected={checkRefinementValueIsSelected(value, refinement.id, selectedRefinements)}
              accessibilityRole="checkbox"
              accessibilityLabel={string(keys.accessibilityLabels.filterRefinement, { value: title })}
              handlePressPill={() => pick(refinement, value)}
            />
          ))}
        </OptionPillButtonContainer>
      </SelectionAccordion>
    </View>
  ));
}
