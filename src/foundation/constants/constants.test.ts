/*
 * Guards the order and count of the regions and the number of distinct quiz pictures.
 */
import { env } from '@/framework/env/env';
import { states, VALID_STATES } from './regions';
import { STYLE_CHOICES_PRELOAD } from './styleQuiz';

it('offers the states by name, and accepts four territories and the military posts besides', () => {
  expect(Object.values(states)).toEqual(Object.values(states).sort());
  // 51 in `states`, DC included, plus 4 territories and 3 military posts.
  expect(new Set(VALID_STATES).size).toBe(58);
  expect(VALID_STATES).not.toContain('MP');
});

it('preloads each quiz picture once, from the image service', () => {
  // 8 group backgrounds plus 51 choices.
  expect(new Set(STYLE_CHOICES_PRELOAD).size).toBe(59);
  expect(STYLE_CHOICES_PRELOAD).toContain(
    `${env.app.imageServiceUrl}style_quiz_division_men_img?$style_quiz$`,
  );
});
