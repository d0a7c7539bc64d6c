import { text, unreadable } from '@/commerce/normalizers/edited';
import { isObject } from '@/foundation/utils/emptiness';

interface Kind {
  /** What a member is when it was typed as meant. */
  type: 'number' | 'string' | 'boolean';
  /** Reads it when it is anything else. */
  read: (value: unknown, name: string, record: object) => unknown;
}

/** "32" and "32px" are 32. */
function toPoints(value: unknown): unknown {
  const digits = typeof value === 'string' ? value.replace(/px\s*$/, '').trim() : '';
  return digits && Number.isFinite(Number(digits)) ? Number(digits) : value;
}

const number: Kind = {
  type: 'number',
  read(value, name) {
    const points = toPoints(value);
    return typeof points === 'number' ? points : unreadable(value, name);
  },
};

/** It can also be a share such as "50%". */
const length: Kind = { type: 'number', read: toPoints };

/** A box has its corners rounded by a share of it, but words have not. */
const radius: Kind = {
  type: 'number',
  read: (value, name, record) =>
    ('fontSize' in record || 'color' in record ? number : length).read(value, name, record),
};

const words: Kind = { type: 'string', read: text };

/** Some pictures have a record of this name, with the words as its value. */
const wordsOrRecord: Kind = {
  type: 'string',
  read: (value, name) => (isObject(value) ? value : text(value, name)),
};

/** No number is a colour either: 333 would be a blue that cannot be seen. */
const keyword: Kind = { type: 'string', read: unreadable };

const flag: Kind = { type: 'boolean', read: unreadable };

const motions: Kind = {
  type: 'string',
  read(value, name) {
    if (!Array.isArray(value)) return unreadable(value, name);
    for (const motion of value) if (isObject(motion)) readMembers(motion, name);
    return value.filter((motion) => isObject(motion) && Object.keys(motion).length > 0);
  },
};

/**
 * The phones' views take most of a style's members as one type only. Android ends the app over any other, and iPhones pass
 * over it.
 */
const KINDS: [names: RegExp, kind: Kind][] = [
  [/^(fontSize|lineHeight|letterSpacing|opacity|elevation|zIndex|flex|flexGrow|flexShrink)$/, number],
  [/^(scale[XY]?|perspective|outlineOffset|(border|outline)\w*Width)$|(Opacity|Scale|hadowRadius)$/, number],
  [/^border\w*Radius$/, radius],
  [/^includeFontPadding$/, flag],
  [/^(top|right|bottom|left|start|end|row|numColumns|ratio|aspectRatio|flexBasis|thickness)$/, length],
  [/^(margin|padding|inset|spaceBetween)|(width|height|gap|offset|fromEdge|size|spacing|padding)$/i, length],
  [/^text$/, wordsOrRecord],
  [/^(id|name|title|value|message|subject|body|link|uri|src)$|(I[dD]|Label|Tag|Value)$/, words],
  [/color$|^(overflow|borderStyle|outlineStyle|textAlign\w*|pointerEvents|resizeMode)$/i, keyword],
  [/^(fontFamily|fontStyle|backfaceVisibility|mixBlendMode)$/, keyword],
  [/^transform$/, motions],
];

/** By the names of the members that have been met. */
const known = new Map<string, Kind | undefined>();

function findKind(member: string): Kind | undefined {
  const kind = KINDS.find(([names]) => names.test(member))?.[1];
  known.set(member, kind);
  return kind;
}

/**
 * Reads a document of blocks as it was typed, in place: it has thousands of members, and each call counts at a launch. A
 * member that can't be read costs only itself.
 */
export function readMembers<Block extends object>(block: Block, name: string): void {
  for (const key in block) {
    let member: unknown = block[key];
    const kind = known.has(key) ? known.get(key) : findKind(key);
    if (kind && typeof member !== kind.type) {
      member = kind.read(member, `The ${key} of ${name}`, block);
      if (member === undefined) delete block[key];
      else Reflect.set(block, key, member);
    }
    if (typeof member !== 'object' || member === null) continue;
    // Buttons and slides look into it.
    if (key === 'actions' && 'value' in member) member.value = text(member.value, `An action of ${name}`);
    else readMembers(member, name);
  }
}
