/** What the setters of Android's views take as one type only. They end the app over any other, and iPhones pass over it. */
const TYPES: [names: RegExp, type: string][] = [
  [/^(fontSize|lineHeight|letterSpacing|opacity|elevation|zIndex|flex|flexGrow|flexShrink)$/, 'number'],
  [/^(numberOfLines|outlineOffset)$|^(border|outline)\w*Width$|hadow(Opacity|Radius)$/, 'number'],
  [/^(accessibility(Label|Hint|Role|LiveRegion)|aria-label|role|testID|nativeID)$/, 'string'],
  [/^(importantForAccessibility|overflow|borderStyle|outlineStyle|textAlign\w*)$/, 'string'],
  [/^(fontFamily|fontStyle|pointerEvents|resizeMode|ellipsizeMode|backfaceVisibility)$/, 'string'],
  [/^(accessible|focusable|collapsable|selectable|disabled|includeFontPadding)$/, 'boolean'],
];

/** Only a box takes a share such as "50%". */
const typeOf = (view: string, name: string) =>
  /^border\w*Radius$/.test(name) && /^(RCT)?Text$/.test(view)
    ? 'number'
    : TYPES.find(([names]) => names.test(name))?.[1];

const isMotion = (step: unknown) =>
  typeof step === 'object' &&
  Object.entries(step ?? {}).some(
    ([name, value]) => typeof value === 'number' || !/^(scale[XY]?|perspective)$/.test(name),
  );

/** Tells which members of a view's properties and style Android refuses. */
export function findRefusedProps(view: string, props: object): string[] {
  const { transform = [] } = props as { transform?: unknown };
  const isMoved =
    Array.isArray(transform) && transform.every((step) => typeof step === 'number' || isMotion(step));
  return [
    ...Object.entries(props).flatMap(([name, value]) => {
      const type = typeOf(view, name);
      if (!type || value === undefined || value === null || typeof value === type) return [];
      return `${view} takes no ${typeof value} for its ${name}: ${JSON.stringify(value)}`;
    }),
    ...(isMoved ? [] : [`${view} can't be transformed by ${JSON.stringify(transform)}`]),
  ];
}
