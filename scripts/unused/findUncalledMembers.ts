export interface Member {
  name: string;
  /** "file:line". */
  place: string;
  /** What its own code asks of any object, by name. */
  asks: ReadonlySet<string>;
}

/** The members that nobody asks for but other such members. They are told apart by name alone. */
export function findUncalledMembers(members: Member[], askedOutside: ReadonlySet<string>): Member[] {
  const called = new Set(askedOutside);
  // What a called member asks for is called in its turn, which the loop goes on to as the set grows.
  for (const name of called) {
    for (const member of members)
      if (member.name === name) for (const asked of member.asks) called.add(asked);
  }
  return members.filter(({ name }) => !called.has(name));
}
