import mapValues from 'lodash/mapValues';

interface QuizAnswer {
  questionSlug: string;
  slug: string;
}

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
