/*
 * Turns a view's props into calls on a Yoga node. One table names the setter and the enum for
 * props that take a keyword, and another names the setter, and where needed the edge or gutter,
 * for props that take a length or a number. A good part of the second is generated from a list of
 * edges. The function at the end goes through the props once, looks their names up in both tables,
 * and passes over names that stand in neither.
 */
import { camelCase } from 'es-toolkit/string/camelCase';
import { upperFirst } from 'es-toolkit/string/upperFirst';
import {
  Align,
  BoxSizing,
  Display,
  Edge,
  FlexDirection,
  Gutter,
  Justify,
  type Node,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout/load';
import type { Props } from '../types';

const KEYWORDS: Record<string, [setter: string, values: object]> = {
  alignContent: ['setAlignContent', Align],
  alignItems: ['setAlignItems', Align],
  alignSelf: ['setAlignSelf', Align],
  boxSizing: ['setBoxSizing', BoxSizing],
  display: ['setDisplay', Display],
  flexDirection: ['setFlexDirection', FlexDirection],
  flexWrap: ['setFlexWrap', Wrap],
  justifyContent: ['setJustifyContent', Justify],
  overflow: ['setOverflow', Overflow],
  position: ['setPositionType', PositionType],
};

/**
 * The keys are what follows `margin`, `padding` or `inset` in a prop's name, and what stands
 * between `border` and `Width`. So Top yields `marginTop` and `borderTopWidth`, while the empty
 * key yields plain `margin` and `borderWidth`.
 */
const EDGES = {
  '': Edge.All,
  Block: Edge.Vertical,
  BlockEnd: Edge.Bottom,
  BlockStart: Edge.Top,
  Bottom: Edge.Bottom,
  End: Edge.End,
  Horizontal: Edge.Horizontal,
  Inline: Edge.Horizontal,
  InlineEnd: Edge.End,
  InlineStart: Edge.Start,
  Left: Edge.Left,
  Right: Edge.Right,
  Start: Edge.Start,
  Top: Edge.Top,
  Vertical: Edge.Vertical,
};

const LENGTHS: Record<string, [setter: string, side?: Edge | Gutter]> = {
  aspectRatio: ['setAspectRatio'],
  flex: ['setFlex'],
  flexBasis: ['setFlexBasis'],
  flexGrow: ['setFlexGrow'],
  flexShrink: ['setFlexShrink'],
  height: ['setHeight'],
  maxHeight: ['setMaxHeight'],
  maxWidth: ['setMaxWidth'],
  minHeight: ['setMinHeight'],
  minWidth: ['setMinWidth'],
  width: ['setWidth'],
  gap: ['setGap', Gutter.All],
  columnGap: ['setGap', Gutter.Column],
  rowGap: ['setGap', Gutter.Row],
  left: ['setPosition', Edge.Left],
  top: ['setPosition', Edge.Top],
  right: ['setPosition', Edge.Right],
  bottom: ['setPosition', Edge.Bottom],
  start: ['setPosition', Edge.Start],
  end: ['setPosition', Edge.End],
  ...Object.fromEntries(
    Object.entries(EDGES).flatMap(([suffix, edge]) => [
      [`inset${suffix}`, ['setPosition', edge]],
      [`margin${suffix}`, ['setMargin', edge]],
      [`padding${suffix}`, ['setPadding', edge]],
      [`border${suffix}Width`, ['setBorder', edge]],
    ]),
  ),
};

/** Gives a Yoga node what React Native's own layout reads from a view's props. */
export function applyStyle(node: Node, props: Props) {
  const set = (setter: string, ...values: unknown[]) =>
    Reflect.apply(Reflect.get(node, setter), node, values);
  for (const [name, value] of Object.entries(props)) {
    // A prop that is null or undefined leaves the node's setting as it was.
    if (value == null) continue;
    const keyword = KEYWORDS[name];
    if (keyword) {
      const [setter, values] = keyword;
      // Enum members are in Pascal case: 'space-between' becomes 'spaceBetween' and then
      // SpaceBetween.
      const chosen = Reflect.get(values, upperFirst(camelCase(String(value))));
      // A plain truth test would lose members whose value is 0, such as FlexDirection.Column. A
      // keyword the enum lacks sets nothing.
      if (chosen !== undefined) set(setter, chosen);
    }
    const length = LENGTHS[name];
    if (length) {
      const [setter, ...side] = length;
      // Yoga takes the edge before the value: `marginTop: 8` calls setMargin(Edge.Top, 8), and
      // `width: 8`, which has no side, calls setWidth(8).
      set(setter, ...side, value);
    }
  }
}
