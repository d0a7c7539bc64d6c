import { StyleSheet } from 'react-native';
import { keys, string } from '@/foundation/i18n/i18n';
import type { Poll } from './usePolls';

export interface PollOption {
  optionId?: string | number;
}

export const optionIdOf = ({ optionId }: PollOption): string => String(optionId ?? '');

/** Where an answer stands among the cards; -1 when no card has it. */
export const positionOf = (items: PollOption[], answer: string): number =>
  answer ? items.findIndex((item) => optionIdOf(item) === answer) : -1;

/** The cards differ only in their pictures and words, so a screen reader is told those. */
export const optionLabel = (words: string | undefined): string =>
  [string(keys.accessibilityLabels.pollOption), words].filter(Boolean).join(', ');

function voteTitle(hasVoted: boolean, isSubmitted: boolean): string {
  if (isSubmitted) return string(keys.polls.voteSubmitted);
  return string(hasVoted ? keys.polls.updateVote : keys.polls.submitVote);
}

/** The button under the cards, for the place of the chosen one. What was voted for may no longer be among them. */
export function voteButton(poll: Poll, chosen: number) {
  const canSubmit = chosen >= 0;
  const isSubmitted = canSubmit && poll.isSubmitted;
  const buttonTitle = voteTitle(poll.shownAnswer !== '', isSubmitted);
  return { buttonTitle, isSubmitted, canSubmit, onPress: poll.onVoteHandler };
}

export const cardLooks = StyleSheet.create({
  raised: { boxShadow: '0 6px 7.49px rgba(0, 0, 0, 0.12)' },
  faded: { opacity: 0.4 },
  check: { position: 'absolute', width: 24, height: 24 },
});
