/*
 * Builds the filter block of the showcase: buttons that open pill, switch and accordion samples in
 * a preview modal. The pill samples come from a neighbouring module, and the switch sample is made
 * here because it needs just one boolean of state.
 */
import { useState } from 'react';
import { Switch, type SwitchProps } from 'react-native';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { PreviewButton } from '@/screens/Foundations/PreviewButton';
import { Section } from '@/screens/Foundations/Section';
import { PillButtonPreview, PillContainerPreview, SelectionSectionPreview } from './pillPreviews';

const texts = keys.foundations.filter;

const SWITCH_COLORS = {
  trackColor: { false: palette.separatorPrimary, true: palette.textPrimary },
  ios_backgroundColor: palette.separatorPrimary,
  // A browser's switch has a colour of its own for the thumb while it is on.
  activeThumbColor: palette.systemBackgroundPrimary,
};

/**
 * The shared colours are spread first, so a caller can override one of them by passing the same
 * prop.
 */
const OptionSwitch = (props: SwitchProps) => <Switch {...SWITCH_COLORS} {...props} />;

/**
 * The value lives in the sample itself, so it starts as off whenever the sample is mounted anew.
 */
function SwitchPreview() {
  const [value, setValue] = useState(false);
  return (
    <OptionSwitch accessibilityLabel={string(texts.optionSwitch)} value={value} onValueChange={setValue} />
  );
}

export const FoundationFilter = () => (
  <Section title={string(texts.title)} description={string(texts.description)}>
    <PreviewButton title={string(texts.optionPillButton)} Sample={PillButtonPreview} />
    <PreviewButton title={string(texts.optionSwitch)} Sample={SwitchPreview} />
    <PreviewButton title={string(texts.optionPillContainer)} Sample={PillContainerPreview} />
    <PreviewButton title={string(texts.selectionSection)} Sample={SelectionSectionPreview} />
  </Section>
);
