import { readdirSync, readFileSync } from 'node:fs';
import { type MethodDefinition, type Node, type PropertyDefinition, parseSync, Visitor } from 'oxc-parser';
import { findUncalledMembers, type Member } from './findUncalledMembers';

/** React calls the first, and the last only ties a type to its class. */
const NEEDS_NO_CALL = [
  ...['getDerivedStateFromProps', 'getDerivedStateFromError', 'componentDidCatch', 'componentDidUpdate'],
  ...['constructor', 'valueType'],
];

const members: Member[] = [];
const askedOutside = new Set(NEEDS_NO_CALL);

const nameOf = (key: Node): string =>
  'name' in key && typeof key.name === 'string' ? key.name : 'value' in key ? String(key.value) : '';

function read(file: string): void {
  const code = readFileSync(file, 'utf8');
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
    MemberExpression: ({ computed, property }) => computed || ask(nameOf(property)),
    Literal: ({ value }) => typeof value === 'string' && ask(value),
    ObjectPattern: ({ properties }) => {
      for (const property of properties) if (property.type === 'Property') ask(nameOf(property.key));
    },
  }).visit(parseSync(file, code).program);
}

for (const name of readdirSync('src', { recursive: true, encoding: 'utf8' })) {
  const file = `src/${name.replaceAll('\\', '/')}`;
  if (/\.tsx?$/.test(file) && !/\/dormant\/|\.test\./.test(file)) read(file);
}

const uncalled = findUncalledMembers(members, askedOutside);
if (uncalled.length > 0) {
  const places = uncalled.map(({ place, name }) => `${place} ${name}`);
  console.error(`Class members that the app never calls:\n${places.join('\n')}`);
  process.exit(1);
}
