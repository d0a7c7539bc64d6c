/*
 * Shows a section of buttons, each of which opens one sample half sheet: a blank one, one with
 * text only, or one with text and one or two buttons. SAMPLES pairs a text key with a sheet, and
 * that key serves as button label, React key and the value kept in `shown`. A press stores the
 * key, the sheet whose key equals it becomes visible, and closing clears the state, so two sheets
 * are never asked to show at once.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { HalfSheetModal } from '@/components/HalfSheetModal/HalfSheetModal';
import { ModalBody, ModalButtonContainer, ModalTitle } from '@/components/HalfSheetModal/modalParts';
import { keys, string } from '@/foundation/i18n/i18n';
import { Section } from '@/screens/Foundations/Section';

const texts = keys.foundations.halfSheet;

interface SheetProps {
  isVisible: boolean;
  onClose: () => void;
}

interface TextSheetProps extends SheetProps {
  buttons?: ('primary' | 'secondary')[];
  layout?: 'column' | 'row';
}

const BlankHalfSheet = ({ isVisible, onClose }: SheetProps) => (
  <HalfSheetModal isVisible={isVisible} onCloseModal={onClose} accessibilityLabel={string(texts.blankCta)} />
);

/**
 * The other text samples reuse this sheet with fixed props. A button's type also picks its label,
 * so 'primary' reads the key `primaryButton`, and it is the React key, so a type may occur only
 * once in `buttons`. With a row layout the buttons get flex: 1 and share the width equally.
 */
function HalfSheetTextOnly({ isVisible, onClose, buttons, layout }: TextSheetProps) {
  const title = string(texts.sampleTitle);
  return (
    <HalfSheetModal isVisible={isVisible} onCloseModal={onClose} accessibilityLabel={title}>
      <View style={styles.content}>
        <ModalTitle>{title}</ModalTitle>
        <ModalBody>{string(texts.sampleBody)}</ModalBody>
        {buttons ? (
          <ModalButtonContainer layout={layout}>
            {buttons.map((type) => (
              <CTAButton
                key={type}
                type={CTAButtonTypes[type]}
                text={string(texts[`${type}Button`])}
                style={layout === 'row' && styles.half}
                handleOnPress={onClose}
              />
            ))}
          </ModalButtonContainer>
        ) : null}
      </View>
    </HalfSheetModal>
  );
}

const HalfSheetOneButton = (props: SheetProps) => <HalfSheetTextOnly {...props} buttons={['secondary']} />;

const HalfSheetButtonsStacked = (props: SheetProps) => (
  <HalfSheetTextOnly {...props} buttons={['secondary', 'primary']} layout="column" />
);

const HalfSheetButtonsRow = (props: SheetProps) => (
  <HalfSheetTextOnly {...props} buttons={['secondary', 'primary']} layout="row" />
);

/**
 * `as const` keeps each entry a pair, so destructuring yields a key and a component instead of a
 * union of both.
 */
const SAMPLES = [
  [texts.blankCta, BlankHalfSheet],
  [texts.textCta, HalfSheetTextOnly],
  [texts.singleButtonCta, HalfSheetOneButton],
  [texts.rowButtonCta, HalfSheetButtonsRow],
  [texts.stackedButtonCta, HalfSheetButtonsStacked],
] as const;

export function HalfSheetFoundationsComponent() {
  // Undefined equals no sample key, so at first and after closing every sheet is mounted but none
  // is visible.
  const [shown, show] = useState<string>();
  return (
    <>
      <Section title={string(texts.title)} description={string(texts.description)}>
        {SAMPLES.map(([text]) => (
          <CTAButton key={text} text={string(text)} handleOnPress={() => show(text)} />
        ))}
      </Section>
      {SAMPLES.map(([text, Sheet]) => (
        <Sheet key={text} isVisible={shown === text} onClose={() => show(undefined)} />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20 },
  half: { flex: 1 },
});
