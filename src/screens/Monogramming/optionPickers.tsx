/*
 * Draws the thread, placement and style choices as horizontal rows of radio buttons. The three
 * exported pickers differ in their title, in what stands beside it and in how a choice looks;
 * OptionPicker supplies the scrolling, the press handling and the accessibility. None of them
 * keeps state: the active value comes in as a prop, and a press reports the new one through
 * onChoose.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { TextLink } from '@/components/TextLink/TextLink';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { Image } from '@/platform/image/Image';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { getColorImageUri, getEmbroideryColorHEX, getFontImageUri } from './embroidery';
import type { OptionValue } from './monogramRules';
import { Section } from './Section';

/**
 * Matches what useMonogram builds for an option, so its result can be spread straight into a
 * picker.
 */
interface PickerProps {
  values: OptionValue[];
  /**
   * Undefined when the earlier choice is no longer offered; no radio is then checked.
   */
  active?: OptionValue;
  onChoose: (value: OptionValue) => void;
}

interface OptionPickerProps extends PickerProps {
  title: string;
  beside?: ReactNode;
  /**
   * Draws the inside of a button; the pressable around it already has the role, the label and the
   * checked state.
   */
  renderChoice: (value: OptionValue, isActive: boolean) => ReactNode;
}

/**
 * The active value is matched by id rather than by object identity. The title goes into each
 * label, as in "Embroidery Style - Initial", so a choice makes sense when it is read out alone. A
 * press is handled even while the keyboard is open from typing initials.
 */
function OptionPicker({ title, beside, values, active, onChoose, renderChoice }: OptionPickerProps) {
  return (
    <Section title={title} beside={beside}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.row}
      >
        {values.map((value) => (
          <Pressable
            key={value.id}
            role="radio"
            aria-label={`${title} - ${value.name}`}
            aria-checked={value.id === active?.id}
            onPress={() => onChoose(value)}
            style={styles.choice}
          >
            {renderChoice(value, value.id === active?.id)}
          </Pressable>
        ))}
      </ScrollView>
    </Section>
  );
}

export function MonogrammingEmbroideryColor(picker: PickerProps) {
  return (
    <OptionPicker
      {...picker}
      title={string(keys.monogramming.embroideryColor)}
      beside={<Text style={styles.colorName}>{picker.active?.name}</Text>}
      renderChoice={({ id }, isActive) => {
        // A listed thread is painted as a flat colour with no download. Another one loads its
        // picture by id, so a new thread still shows before it has a colour in the table.
        const backgroundColor = getEmbroideryColorHEX(id);
        return (
          <View style={[styles.frame, styles.ring, isActive && styles.marked]}>
            {backgroundColor ? (
              <View style={[styles.swatch, { backgroundColor }]} />
            ) : (
              <Image source={{ uri: getColorImageUri(id) }} style={styles.swatch} />
            )}
          </View>
        );
      }}
    />
  );
}

/**
 * openGuide is split off so that the rest is exactly what OptionPicker expects. Without it, the
 * title stands alone.
 */
export function MonogrammingPlacement({ openGuide, ...picker }: PickerProps & { openGuide?: () => void }) {
  return (
    <OptionPicker
      {...picker}
      title={string(keys.monogramming.placement)}
      beside={openGuide && <TextLink text={string(keys.monogramming.placementGuide)} onPress={openGuide} />}
      renderChoice={({ name }, isActive) => (
        <View style={[styles.underline, isActive && styles.marked]}>
          <Text style={styles.name}>{name}</Text>
        </View>
      )}
    />
  );
}

/**
 * The sample picture comes from the style's id, and the name stands under it because the font
 * alone may not tell the styles apart.
 */
export function MonogrammingEmbroidery(picker: PickerProps) {
  return (
    <OptionPicker
      {...picker}
      title={string(keys.monogramming.embroideryStyle)}
      renderChoice={({ id, name }, isActive) => (
        <>
          <View style={[styles.frame, isActive && styles.marked]}>
            <Image source={{ uri: getFontImageUri(id) }} style={styles.sample} />
          </View>
          <Text style={styles.name}>{name}</Text>
        </>
      )}
    />
  );
}

/**
 * Unselected frames and underlines already have a transparent border, so marking one changes its
 * colour without shifting the row. The ring radius follows from the swatch: 34 plus 3 of padding
 * and 1 of border on both sides is 42, half of which is 21. In the row, flexGrow centres a few
 * choices, while a longer list scrolls.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 1, justifyContent: 'center', gap: 10, paddingHorizontal: 20 },
  choice: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center', gap: 6 },
  frame: { padding: 3, borderWidth: 1, borderColor: palette.fullTransparent },
  ring: { borderRadius: 21 },
  underline: {
    marginHorizontal: 8,
    paddingVertical: 6,
    borderBottomWidth: 1,
    borderColor: palette.fullTransparent,
  },
  marked: { borderColor: palette.bordersPrimary },
  swatch: { width: 34, height: 34, borderRadius: 17, borderWidth: 1, borderColor: palette.borderTertiary },
  sample: { width: 68, height: 68 },
  name: fontStyle('small', { fontSize: textSize.body, lineHeight: 16 }),
  colorName: fontStyle('base', { fontWeight: '400', color: palette.textSecondary }),
});
