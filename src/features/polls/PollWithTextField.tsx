/*
 * Shows a poll that is answered by typing. Each change of the text is written to the draft through
 * usePolls and comes back as the field's value, so the component keeps no text of its own. Until
 * there is a draft, the field shows the stored answer.
 */
import { StyleSheet, TextInput, View } from 'react-native';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { PollSubmitButton } from './PollSubmitButton';
import { PollSubmitModal } from './PollSubmitModal';
import { type Poll, type PollFields, PollTypes, usePolls } from './usePolls';

const MAX_LENGTH = 500;

/**
 * Submitted has to be tested first, because it implies a shown answer. With "Blue" stored, the
 * text "Blue" gives the submitted title and "Blue!" the update one; with nothing stored it is the
 * submit title.
 */
function titleOf({ isSubmitted, shownAnswer }: Poll): string {
  if (isSubmitted) return string(keys.order.submitted);
  return string(shownAnswer ? keys.pdp.update : keys.polls.submit);
}

export function PollWithTextField({ placeholderText, ...fields }: PollFields & { placeholderText?: string }) {
  // The free-text type makes the vote carry the text as its response, beside a fixed answer id.
  const poll = usePolls(fields, PollTypes.FreeText);

  // Trimming serves the test for blank text only; the answer is sent as it was typed. An empty
  // placeholder also falls back to the general label, which is why it is joined with || and not
  // ??.
  return (
    <View testID="poll-text" style={styles.block}>
      <TextInput
        multiline
        aria-label={placeholderText || string(keys.polls.yourAnswer)}
        placeholder={placeholderText}
        placeholderTextColor={palette.textPrimary}
        maxLength={MAX_LENGTH}
        returnKeyType="done"
        submitBehavior="blurAndSubmit"
        value={poll.choice}
        onChangeText={poll.setChoice}
        style={styles.box}
      />
      <PollSubmitButton
        buttonTitle={titleOf(poll)}
        isSubmitted={poll.isSubmitted}
        canSubmit={poll.choice.trim() !== ''}
        onPress={poll.onVoteHandler}
      />
      <PollSubmitModal {...poll.sheet} />
    </View>
  );
}

/**
 * Android centres multiline text vertically unless textAlignVertical is top; iOS starts at the top
 * anyway.
 */
const styles = StyleSheet.create({
  block: { gap: 33, padding: 18 },
  box: fontStyle('small', {
    height: 179,
    paddingHorizontal: 32,
    paddingTop: 30,
    paddingBottom: 30,
    borderWidth: 1,
    borderColor: palette.borderLight,
    fontSize: textSize.body,
    lineHeight: 18,
    letterSpacing: 0.25,
    textAlignVertical: 'top',
  }),
});
