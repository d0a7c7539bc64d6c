/*
 * Renders the pill samples from the mock filters. A small hook keeps the chosen value, the samples
 * spread it into one or more groups of pills, and a pressed pill reports its value back through
 * the same object. The accordion sample takes no part in this and shows pills that don't react.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SelectionAccordion } from '@/components/Accordion/SelectionAccordion';
import { OptionPillButton, type OptionPillButtonProps } from '@/components/OptionPills/OptionPillButton';
import { OptionPillButtonContainer } from '@/components/OptionPills/OptionPillButtonContainer';
import { keys, string } from '@/foundation/i18n/i18n';
import { doNothing } from '@/foundation/utils/noop';
import { SectionTitle } from '@/screens/Foundations/Section';
import { mockFilters, mockSortOptions } from './mockFilters';

/**
 * Taken by position, so the colour filter has to stay ahead of the size filter in mockFilters.
 */
const [colors, sizes] = mockFilters;
/**
 * Sort options carry an id where a pill expects a value, and they have no count.
 */
const sortOptions = mockSortOptions.map(({ id, title }) => ({ value: id, title }));

interface Selection {
  selectedValue?: string;
  handlePressPill: (value: string) => void;
}

interface PillsProps extends Selection, Pick<OptionPillButtonProps, 'isColor' | 'useSmallLayout'> {
  values: Pick<OptionPillButtonProps, 'value' | 'title' | 'count'>[];
}

/**
 * Returns a bare array, so no extra view stands between the pills and their container. The value
 * doubles as the React key and must be unique within one list.
 */
const Pills = ({ values, selectedValue, ...shared }: PillsProps) =>
  values.map((pill) => (
    <OptionPillButton
      key={pill.value}
      {...pill}
      {...shared}
      accessibilityRole="radio"
      isSelected={pill.value === selectedValue}
    />
  ));

const ColorPillButtonPreview = (selection: Selection) => (
  <Pills {...selection} values={colors.values} isColor />
);
const SizePillButtonPreview = (selection: Selection) => <Pills {...selection} values={sizes.values} />;

/**
 * The state is a single string, so choosing a pill replaces the earlier choice. The setter itself
 * serves as the press handler.
 */
function useSelection(): Selection {
  const [selectedValue, handlePressPill] = useState('');
  return { selectedValue, handlePressPill };
}

/**
 * Colours and sizes share one selection: pressing M after Blue clears Blue. This works because no
 * colour value equals a size value.
 */
export function PillButtonPreview() {
  const selection = useSelection();
  return (
    <OptionPillButtonContainer multiline style={styles.inset}>
      <ColorPillButtonPreview {...selection} />
      <SizePillButtonPreview {...selection} />
    </OptionPillButtonContainer>
  );
}

/**
 * The sort pills and the colour pills share one selection too, so a press in either row clears the
 * other.
 */
export function PillContainerPreview() {
  const selection = useSelection();
  return (
    <View style={[styles.wide, styles.spaced]}>
      <SectionTitle centred>{string(keys.foundations.filter.singleLine)}</SectionTitle>
      <OptionPillButtonContainer>
        <Pills {...selection} values={sortOptions} useSmallLayout />
      </OptionPillButtonContainer>
      <SectionTitle centred>{string(keys.foundations.filter.multiLine)}</SectionTitle>
      <OptionPillButtonContainer multiline style={styles.inset}>
        <ColorPillButtonPreview {...selection} />
      </OptionPillButtonContainer>
    </View>
  );
}

/**
 * With no selectedValue given, the comparison in Pills is false for each pill and none shows as
 * selected. The titleCount of 2 is a fixed sample number, not a count of chosen sizes.
 */
export const SelectionSectionPreview = () => (
  <View style={styles.wide}>
    <SelectionAccordion title={colors.title}>
      <OptionPillButtonContainer multiline>
        <ColorPillButtonPreview handlePressPill={doNothing} />
      </OptionPillButtonContainer>
    </SelectionAccordion>
    <SelectionAccordion title={sizes.title} titleCount={2}>
      <OptionPillButtonContainer multiline>
        <SizePillButtonPreview handlePressPill={doNothing} />
      </OptionPillButtonContainer>
    </SelectionAccordion>
  </View>
);

const styles = StyleSheet.create({
  wide: { alignSelf: 'stretch' },
  spaced: { gap: 24 },
  inset: { alignSelf: 'stretch', paddingHorizontal: 20 },
});
