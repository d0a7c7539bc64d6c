/*
 * Draws a choice of amounts as radio chips with a text field for any other amount, under an
 * optional logo and description. The amount, the typed text and the error all live in the choice
 * object, and presses and typing go straight back to it. Without onAddAmount, leaving the field
 * checks it and the surrounding page does the adding. With onAddAmount, a button checks the
 * amount, hands it over and clears the choice.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Button } from '@/components/Button/Button';
import { FormTextInput } from '@/components/FormTextInput/FormTextInput';
import { BusyVeil } from '@/components/Loading/BusyVeil';
import { logError } from '@/foundation/errors/logError';
import { useOneAtATime } from '@/foundation/hooks/useOneAtATime';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { Image } from '@/platform/image/Image';
import { LimitedText } from '@/platform/text/LimitedText';
import { maxGrowth } from '@/platform/text/maxGrowth';
import type { AmountChoice } from './useAmountChoice';

interface Props {
  /**
   * Owned by the caller, so a page can read the same amount for its own button.
   */
  choice: AmountChoice;
  /** What the amount is for, shown above the chips. */
  description?: string;
  donationInfo?: { donationImageUrl?: string };
  /**
   * Shows the busy veil for work of the caller's; the picker's own add shows it without this.
   */
  loading?: boolean;
  /** Gives the picker a button of its own. The amount is checked and handed over with its press only. */
  onAddAmount?: (amount: string) => Promise<unknown>;
}

/** The amount chips, and a field for any other amount. */
export function CustomAmountComponent({ choice, description, donationInfo, loading, onAddAmount }: Props) {
  const { isRunning: isAdding, runAlone } = useOneAtATime();
  // May be an empty string as well as undefined. The double negation in the markup turns both into
  // false, since React Native does not accept a bare string inside a View.
  const logo = donationInfo?.donationImageUrl;

  // The handler comes in as an argument because the button exists only when there is one, which
  // spares a second test here.
  const addDonation = async (add: NonNullable<typeof onAddAmount>) => {
    // A failed check ends the press before anything is handed over; the message to show is in
    // choice.error.
    if (!choice.checkField()) return;
    // Clearing waits for the add to succeed. If the add of 35 fails, 35 stays in the field for
    // another try, and the failure passes on to the button's catch.
    await runAlone(() => add(choice.amount).then(choice.clear));
  };

  return (
    <View>
      {(loading || isAdding) && <BusyVeil />}
      {(!!logo || !!description) && (
        <View style={styles.info}>
          {!!logo && <Image source={{ uri: logo }} contentFit="contain" style={styles.logo} />}
          {!!description && <Text style={[styles.label, styles.description]}>{description}</Text>}
        </View>
      )}
      <View style={styles.chips}>
        {choice.amounts.map((chip) => {
          // Compared by value, not by object. With nothing chosen the right side is undefined, and
          // no chip is checked.
          const isChosen = chip.value === choice.chosen?.value;
          return (
            <View key={chip.value} style={styles.cell}>
              <Pressable
                role="radio"
                aria-checked={isChosen}
                onPress={() => choice.handleChipSelect(chip)}
                style={[styles.chip, isChosen && styles.chosenChip]}
              >
                <LimitedText
                  maxFontSizeMultiplier={maxGrowth.bar}
                  style={[styles.label, isChosen && styles.chosenLabel]}
                >
                  {chip.label}
                </LimitedText>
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
        onBlur={onAddAmount ? undefined : choice.checkField}
      />
      {onAddAmount && (
        <Button
          title={string(keys.cart.lumaro.addDonation)}
          icon={assetsImages.plusIcon}
          iconStyle={styles.plus}
          underlayColor="transparent"
          onPress={() => addDonation(onAddAmount).catch(logError)}
        />
      )}
    </View>
  );
}

/**
 * Four cells of 25% fill a row and a fifth wraps. Their padding of 4 puts 8 between neighbouring
 * chips, and the margin of -4 takes back the outer padding, so that the chips line up with the
 * field below.
 */
const styles = StyleSheet.create({
  info: { flexDirection: 'row', alignItems: 'center', gap: 16, marginBottom: 16 },
  logo: { width: 100, height: 100 },
  description: { flex: 1 },
  plus: { width: 12, height: 12, marginRight: 8, tintColor: palette.textButtonLabelPrimary },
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
  label: fontStyle('small', { fontSize: textSize.body, lineHeight: 16 }),
  chosenLabel: { color: palette.textButtonLabelPrimary },
});
