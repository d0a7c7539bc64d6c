import { Pressable, StyleSheet, Text, View } from 'react-native';
import { FormTextInput } from '@/components/FormTextInput/FormTextInput';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import type { AmountChoice } from './useAmountChoice';

/** The amount chips, and a field for any other amount. */
export function CustomAmountComponent({ choice }: { choice: AmountChoice }) {
  return (
    <>
      <View style={styles.chips}>
        {choice.amounts.map((chip) => {
          const isChosen = chip.value === choice.chosen?.value && !choice.typed;
          return (
            <View key={chip.value} style={styles.cell}>
              <Pressable
                role="radio"
                aria-checked={isChosen}
                onPress={() => choice.handleChipSelect(chip)}
                style={[styles.chip, isChosen && styles.chosenChip]}
              >
                <Text style={[styles.label, isChosen && styles.chosenLabel]}>{chip.label}</Text>
              </Pressable>
            </View>
          );
        })}
      </View>
      <FormTextInput
        title={string(keys.cart.lumaro.amountPlaceholder)}
        formFieldName="amount"
        keyboardType="numeric"
        returnKeyType="done"
        value={choice.typed}
        errorsMessage={choice.error}
        disabledValidateOnTouch
        setFormField={(_, text) => choice.handleType(text)}
        onBlur={choice.handleLeaveField}
      />
    </>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -4, marginBottom: 16 },
  cell: { width: '25%', padding: 4 },
  chip: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: palette.separatorPrimary,
  },
  chosenChip: { borderColor: palette.buttonPrimary, backgroundColor: palette.buttonPrimary },
  label: fontStyle('small', { fontSize: 13, lineHeight: 16 }),
  chosenLabel: { color: palette.textButtonLabelPrimary },
});
