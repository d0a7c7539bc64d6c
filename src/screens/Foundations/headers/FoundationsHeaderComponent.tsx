/*
 * Lists buttons that open the header sample screens. A press turns the sample's name into a
 * destination with toHeaderSample and spreads the result into navigator.open.
 */
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { toHeaderSample } from '@/foundation/destinations/account';
import { keys, string } from '@/foundation/i18n/i18n';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { Section } from '@/screens/Foundations/Section';

const texts = keys.foundations.header;

/**
 * The name is both the React key and the argument to toHeaderSample, so as const keeps it a
 * literal type instead of a plain string.
 */
const SAMPLES = [
  ['headerWithOneLine', texts.headerWithOneLineCta],
  ['headerWithTwoLines', texts.headerWithTwoLinesCta],
  ['HeaderWithoutBackButton', texts.headerWithoutBackButtonCta],
  ['HeaderWithOnlyIcons', texts.headerWithOnlyIconsCta],
] as const;

export function FoundationsHeaderComponent() {
  const navigator = useNavigator();
  return (
    <Section title={string(texts.title)} description={string(texts.description)}>
      {SAMPLES.map(([name, text]) => (
        <CTAButton
          key={name}
          text={string(text)}
          handleOnPress={() => navigator.open(...toHeaderSample(name))}
        />
      ))}
    </Section>
  );
}
