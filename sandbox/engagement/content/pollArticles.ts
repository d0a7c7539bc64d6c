/*
 * Builds the one article that contains polls: a picture carousel, a grid and a text field. The
 * pictures and wording of the answers live here, while poll ids and option ids come from the
 * sample surveys, and the two are paired by position.
 */
import type { Addresses } from '@/sandbox/engagement/addresses';
import { cover, GUTTER, heading, INK, paragraph, TYPE } from '@/sandbox/engagement/blocks';
import type { Block } from '@/sandbox/engagement/types';
import { sampleSurveys } from '@/sandbox/surveys/sampleSurveys';
import type { Draft } from './articles';

type Answer = [picture: string, title: string];

const { nextColour, nextJourney, bringBack } = sampleSurveys;

/**
 * The nth picture stands for the nth answer of the survey: 'On the Lawn' is third, so it votes for
 * `nextJourney.answers[2]`. Reordering one list alone would credit votes to the wrong place, and
 * an extra picture would have no option id.
 */
const carouselPoll = (at: Addresses, answers: Answer[]): Block => ({
  private_type: 'PollWithCarousel',
  pollId: nextJourney.id,
  size: 'medium',
  items: answers.map(([picture, title], index) => ({
    ...cover(at.coverPicture(picture), 0.76, { title, isSmall: true }),
    key: picture,
    optionId: nextJourney.answers[index],
  })),
});

/**
 * Pairs by index in the same way, so 'The Dress' takes `nextColour.answers[3]`. The picture is the
 * item's key and must not repeat within the grid.
 */
const gridPoll = (at: Addresses, answers: Answer[]): Block => ({
  private_type: 'PollWithGrid',
  pollId: nextColour.id,
  containerStyle: GUTTER,
  options: {
    numColumns: 2,
    spaceBetweenHorizontal: 10,
    spaceBetweenVertical: 14,
    textPadding: { padding: 10 },
  },
  headerStyle: { ...TYPE.title, fontSize: 17, lineHeight: 22, color: INK },
  items: answers.map(([picture, title], index) => ({
    key: picture,
    optionId: nextColour.answers[index],
    source: { uri: at.picture(picture, 'square') },
    ratio: 1,
    showText: true,
    header: { value: title },
  })),
});

export const pollArticles = (at: Addresses): Draft[] => [
  {
    tag: 'your-vote',
    eyebrow: 'Members’ vote',
    title: 'Help Us Plan Next Season',
    standfirst: 'Three questions from the design studio. You can change your answers until the vote closes.',
    picture: 'flatlay-sweaters-edit',
    body: [
      heading('Where should we photograph it?'),
      carouselPoll(at, [
        ['coast-vote', 'By the Sea'],
        ['highlands-vote', 'In the Hills'],
        ['court-vote', 'On the Lawn'],
        ['townhouse-vote', 'In Town'],
      ]),
      heading('Which piece deserves a new color?'),
      gridPoll(at, [
        ['alcove-polo', 'The Polo'],
        ['alcove-sweater', 'The Sweater'],
        ['alcove-blazer', 'The Blazer'],
        ['alcove-women-dress', 'The Dress'],
      ]),
      heading('What should we bring back?'),
      paragraph('Tell us about the piece you wore out and could never replace.'),
      { private_type: 'PollWithTextField', pollId: bringBack.id, placeholderText: 'Share your answer' },
    ],
  },
];
