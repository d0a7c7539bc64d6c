/*
 * Turns quiz answers into profile attributes, removes those attributes from a profile and supplies
 * sample values, all based on one table of topics.
 */
import { mapValues } from 'es-toolkit/object/mapValues';
import { omit } from 'es-toolkit/object/omit';

interface QuizAnswer {
  questionSlug: string;
  slug: string;
}

/**
 * Each attribute is paired with a word to look for in a question's slug. The order counts, since
 * the first match wins: a slug with both 'style' and 'brand' belongs to style.
 */
const TOPICS = {
  c_vorerozivoroDivision: 'division',
  c_vorerozivoroStyle: 'style',
  c_vorerozivoroBrand: 'brand',
  c_vorerozivoroInterests: 'interest',
};

const topicOf = ({ questionSlug }: QuizAnswer) =>
  Object.values(TOPICS).find((topic) => questionSlug.includes(topic));

/** The profile attributes that a finished quiz sets: the chosen slugs, sorted by question topic. */
export const styleQuizAttributes = (answers: QuizAnswer[]) =>
  mapValues(TOPICS, (topic) =>
    answers.filter((answer) => answer.slug && topicOf(answer) === topic).map(({ slug }) => slug),
  );

/**
 * Gives a copy without the quiz attributes and leaves the profile passed in unchanged.
 */
export const withoutStyleAnswers = (profile: Record<string, unknown>) => omit(profile, Object.keys(TOPICS));

export const sampleStyleAnswers = (): Record<keyof typeof TOPICS, string[]> => ({
  c_vorerozivoroDivision: ['women', 'men', 'home'],
  c_vorerozivoroStyle: [
    'women_classic',
    'women_refined',
    'men_classic',
    'men_preppy',
    'home_classic',
    'home_nautical',
  ],
  c_vorerozivoroBrand: ['women_vevozadurodu', 'men_tamsel'],
  c_vorerozivoroInterests: ['travel', 'interiors'],
});
