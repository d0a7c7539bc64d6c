/*
 * Searches the app's own source for each name in monitoringStrings.dtCustomActions, so that a name
 * whose last use is deleted has to leave the table too. The search is on text, not on types or
 * calls.
 */
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { monitoringStrings } from './monitoringStrings';

/**
 * Three levels up from src/foundation/i18n/en, which is src itself.
 */
const src = path.resolve(__dirname, '../../..');

it('holds no name that the app never sends', () => {
  // Only code that mentions dtCustomActions counts as a sender. Tests, the table itself and paths
  // containing 'dormant' are left out, as a name found there does not show that the app sends it.
  const senders = readdirSync(src, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file) && !/\.test\.|monitoringStrings|dormant/.test(file))
    .map((file) => readFileSync(path.join(src, file), 'utf8'))
    .filter((code) => /dtCustomActions/.test(code))
    .join();
  // A name has to follow a dot or a single quote and end at a word boundary, so a longer name that
  // merely begins with it does not count as a use.
  const isSent = (name: string) => new RegExp(`[.']${name}\\b`).test(senders);
  // Compares the unsent names with an empty list rather than counting them, so a failure prints
  // the names to remove.
  expect(Object.keys(monitoringStrings.dtCustomActions).filter((name) => !isSent(name))).toEqual([]);
});
