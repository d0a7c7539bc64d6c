/*
 * Checks that nulls vanish at every depth while "", false and 0 stay, and that a document which is
 * null as a whole stays null.
 */
import { parseDocument } from './parseDocument';

it('leaves out what a document says is null, in its records and in its lists', () => {
  const text =
    '{"a":null,"b":[null,1,null,[null],{"c":null,"d":0}],"e":{"f":null},"g":"","h":false,"i":[null]}';
  const document = parseDocument(text);
  expect(document).toStrictEqual({ b: [1, [], { d: 0 }], e: {}, g: '', h: false, i: [] });
  expect(Object.keys(document)).not.toContain('a');
  expect(parseDocument('null')).toBeNull();
});
