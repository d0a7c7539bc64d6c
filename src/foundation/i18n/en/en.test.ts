/*
 * Loads each table file of this folder and fails when two of them share a top-level key.
 */
import { readdirSync } from 'node:fs';
import { uniq } from 'es-toolkit/array/uniq';

it('has each group of texts in one table, as the table that loads last would hide the rest of it', () => {
  const tables = readdirSync(__dirname).filter((file) => file.endsWith('Strings.ts'));
  // The files are found by name and required one by one, so a new table is checked without being
  // listed here, as long as its file name ends in Strings.ts.
  const groups = tables.flatMap((file) =>
    Object.values<object>(require(`./${file}`)).flatMap((table) => Object.keys(table)),
  );
  // uniq keeps the first of equal names, so a repeated group makes the two lists differ, and the
  // failure shows which one.
  expect(groups).toEqual(uniq(groups));
});
