import { readdirSync, readFileSync } from 'node:fs';
import { type MethodDefinition, type Node, type PropertyDefinition, parseSync, Visitor } from 'oxc-parser';
import { findUncalledMembers, type Member } from './findUncalledMembers';

/** React calls the first, the second only ties a type to its class, and the last make the HTTP client whole. */
const NEEDS_NO_CALL = [
  ...[
    'getDerivedStateFromProps',
    'getDerivedStateFromError',
    'componentDidMount',
    'componentDidCatch',
    'componentDidUpdate',
  ],
  ...['constructor', 'valueType'],
  ...['delete', 'head', 'put', 'patch'],
];

/** What stands in for Commerce Cloud. The app reaches it by Commerce Cloud's names alone, and must not keep those alive. */
const OTHER_SOURCES = /^src\/commerce\/(common|commercetools|mock)\//;

/** Of commercetools alone, which lets a customer ask for it. */
const commonOperations = new Set(['deleteAccount']);

interface Part {
  members: Member[];
  /**
   * Names mentioned outside any class member, which count as called from the start.
   */
  askedOutside: Set<string>;
}

const app: Part = { members: [], askedOutside: new Set(NEEDS_NO_CALL) };
const otherSources: Part = { members: [], askedOutside: new Set() };

const nameOf = (key: Node): string =>
  'name' in key && typeof key.name === 'string' ? key.name : 'value' in key ? String(key.value) : '';

function read(file: string): void {
  const code = readFileSync(file, 'utf8');
  const { members, askedOutside } = OTHER_SOURCES.test(file) ? otherSources : app;
  // A stack whose last set receives the names found. Entering a member pushes its own set and
  // leaving pops it, so in a class nested in a method, the inner member's names do not go to the
  // outer one.
  const around = [askedOutside];
  const ask = (name: string) => void around.at(-1)?.add(name);

  const enter = ({ key, start }: MethodDefinition | PropertyDefinition) => {
    const asks = new Set<string>();
    members.push({ name: nameOf(key), place: `${file}:${code.slice(0, start).split('\n').length}`, asks });
    around.push(asks);
  };
  const leave = () => void around.pop();

  new Visitor({
    MethodDefinition: enter,
    'MethodDefinition:exit': leave,
    PropertyDefinition: enter,
    'PropertyDefinition:exit': leave,
    TSMethodSignature: ({ key }) =>
      file.endsWith('/CommonDataSource.ts') && commonOperations.add(nameOf(key)),
    // In `cart.total`, total is asked for. `cart[key]` tells no name, while `cart['total']` is
    // caught as a string below.
    MemberExpression: ({ computed, property }) => computed || ask(nameOf(property)),
    // Any string counts, as a member may be called by a name passed as text. This can hide an
    // uncalled member, but spares a called one.
    Literal: ({ value }) => typeof value === 'string' && ask(value),
    ObjectPattern: ({ properties }) => {
      for (const property of properties) if (property.type === 'Property') ask(nameOf(property.key));
    },
  }).visit(parseSync(file, code).program);
}

for (const name of readdirSync('src', { recursive: true, encoding: 'utf8' })) {
  const file = `src/${name.replaceAll('\\', '/')}`;
  // Tests are left out, so a member that only a test calls is still reported.
  if (/\.tsx?$/.test(file) && !/\/dormant\/|\.test\./.test(file)) read(file);
}

/**
 * Takes the names from every app member, even an uncalled one. A source's member may thus be
 * reported only once its uncalled caller is gone.
 */
const asksOfApp = [app.askedOutside, ...app.members.map(({ asks }) => asks)].flatMap((asks) => [...asks]);
const uncalled = [
  ...findUncalledMembers(app.members, app.askedOutside),
  ...findUncalledMembers(
    otherSources.members,
    new Set([...asksOfApp, ...commonOperations, ...otherSources.askedOutside]),
  ),
];
if (uncalled.length > 0) {
  const places = uncalled.map(({ place, name }) => `${place} ${name}`);
  console.error(`Class members that the app never calls:\n${places.join('\n')}`);
  process.exit(1);
}
