/*
 * Checks that members are judged by whether calls from outside reach them, not by whether some
 * member names them.
 */
import { findUncalledMembers, type Member } from './findUncalledMembers';

const member = (name: string, ...asks: string[]): Member => ({ name, place: '', asks: new Set(asks) });

it('finds the members that only uncalled ones ask for', () => {
  // open leads to greet, and greet to name; close and lock name only each other.
  const members = [member('name'), member('greet', 'name'), member('open', 'greet'), member('close', 'lock')];
  const lock = member('lock', 'close');
  expect(findUncalledMembers([...members, lock], new Set(['open']))).toEqual([members[3], lock]);
});
