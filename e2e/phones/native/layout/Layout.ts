/*
 * Turns trees of native views into frames by view tag, with Yoga placing the boxes and
 * `layOutText` the letters. A run goes through `solve`: `build` makes or reuses a Yoga node for
 * each view, Yoga calculates and asks `write` for the size of texts, and `read` rounds the results
 * into frames. Views that stand within a text are outside their text's Yoga tree and are solved on
 * their own, first for their size and then for their place. Nodes stay in `placed` from one run to
 * the next and must be freed by hand, which `forget` does.
 */
import { type Config, Direction, Edge, Errata, MeasureMode, type Node, type Yoga } from 'yoga-layout/load';
import type { Device, NativeView } from '../types';
import { createSpan, layOutText, type Paragraph, type Span, spansOf } from './paragraph';
import { type Box, type Corner, roundBox } from './roundBox';
import { applyStyle } from './yogaStyle';

/** A view's place within its parent, in points. */
export interface Frame {
  view: NativeView;
  /**
   * Missing for a root and for a view that is apart. For a view within a text, it is the text's
   * frame.
   */
  parent?: Frame;
  x: number;
  y: number;
  width: number;
  height: number;
  /** From the frame's corner to the text. */
  inset: { left: number; top: number; right: number };
  paragraph?: Paragraph;
}

export type Frames = Map<number, Frame>;

/** What is kept of a view for as long as React leaves it and all within it as they are. */
interface Placed {
  /**
   * Compared by identity to find out whether anything has changed, so a change anywhere within a
   * view must come with a new object for it.
   */
  view: NativeView;
  node: Node;
  /** Before rounding. */
  box: Box;
  /** From the box's edges to its text, in the order of `EDGES`. */
  insets: number[];
}

const EDGES = [Edge.Left, Edge.Top, Edge.Right, Edge.Bottom];
const NOWHERE = { left: 0, top: 0, width: 0, height: 0 };

const isField = ({ type }: NativeView) => type.includes('TextInput');
/**
 * These get a measure function, and Yoga allows such a node no children.
 */
const isText = (view: NativeView) => view.type === 'RCTText' || isField(view);
const isSwitch = ({ type }: NativeView) => type === 'AndroidSwitch';

/** Whether a view's content is laid out in the window, wherever the view itself stands. */
export const isApart = ({ type }: NativeView) => /ModalHostView|FullWindowOverlay/.test(type);

/** What Android's theme puts around a field's text. */
const FIELD_PADDING = {
  paddingHorizontal: { paddingLeft: 4, paddingRight: 4 },
  paddingVertical: { paddingTop: 10.29, paddingBottom: 11.43 },
};
const ANDROID_SWITCH = { width: 47, height: 27 };

/** React Native's layout: by Yoga, with the quirks that it keeps for old apps. */
export class Layout {
  private readonly config: Config;
  private readonly placed = new Map<number, Placed>();
  /**
   * Keyed by the view object and not by its tag, so a changed view starts anew and the old entry
   * can be collected.
   */
  private readonly spans = new WeakMap<NativeView, Span[]>();
  /** By the width that each text was given. */
  private readonly paragraphs = new WeakMap<NativeView, Map<number, Paragraph>>();

  constructor(
    private readonly device: Device,
    private readonly yoga: Yoga,
  ) {
    this.config = yoga.Config.create();
    // `roundBox` does the rounding.
    this.config.setPointScaleFactor(0);
    this.config.setErrata(Errata.All);
  }

  layOut(roots: NativeView[]): Frames {
    const frames: Frames = new Map();
    this.solve(frames, roots, undefined, this.device.screen);
    // Has to follow `solve`, since the frames then tell which views were reached, those within
    // texts included.
    this.forget((tag) => !frames.has(tag));
    return frames;
  }

  /** Frees what Yoga holds for views that have gone, or for all. */
  forget(isGone: (tag: number) => boolean = () => true) {
    for (const [tag, { node }] of this.placed) {
      if (!isGone(tag)) continue;
      node.free();
      this.placed.delete(tag);
    }
  }

  private solve(
    frames: Frames,
    views: NativeView[],
    parent?: Frame,
    { width, height }: { width?: number; height?: number } = {},
  ) {
    // A passing root that holds the views for one calculation. Without a width or height, as in
    // `measure`, they take the size they want.
    const surface = this.yoga.Node.create(this.config);
    views.forEach((view, index) => {
      surface.insertChild(this.build(view), index);
    });
    surface.setWidth(width);
    surface.setHeight(height);
    surface.calculateLayout(width, height, Direction.LTR);
    for (const view of views) this.read(frames, view, parent);
    // Frees the surface alone. The views' nodes are left without a parent, which they must be
    // before the next run can insert them elsewhere.
    surface.free();
  }

  private build(view: NativeView): Node {
    const placed = this.placed.get(view.tag);
    // The same object means that nothing within has changed either, so the whole branch is reused
    // along with what Yoga remembers of it.
    if (placed?.view === view) return placed.node;
    // The views within, most of which are still the same, can have a new parent then.
    placed?.node.free();
    const { os, screen } = this.device;
    const node = this.yoga.Node.create(this.config);
    this.placed.set(view.tag, { view, node, box: NOWHERE, insets: [] });
    if (isField(view) && os === 'android') {
      for (const [name, padding] of Object.entries(FIELD_PADDING))
        if (view.props.padding == null && view.props[name] == null) applyStyle(node, padding);
    }
    // Comes after the theme's padding, so that a field's own `paddingLeft` wins over the 4 points
    // set above.
    applyStyle(node, view.props);
    if (isApart(view)) applyStyle(node, { width: screen.width, height: screen.height });

    if (isText(view)) {
      node.setMeasureFunc((width, widthMode, height, heightMode) => {
        const room = widthMode === MeasureMode.Undefined ? Number.POSITIVE_INFINITY : width;
        const text = this.write(view, room);
        const isWrapped = text.lines.some(({ wrapsAt }) => wrapsAt);
        // On Android, a text that ran out of room takes all of it: with 200 points of room and a
        // longest line of 180, it is 200 wide there and 180 on an iPhone. A line break in the text
        // itself does not count as wrapping.
        const fills = widthMode === MeasureMode.Exactly || (os === 'android' && isWrapped);
        return {
          width: fills && room < Number.POSITIVE_INFINITY ? room : Math.min(text.width, room),
          height: heightMode === MeasureMode.Undefined ? text.height : Math.min(text.height, height),
        };
      });
    } else if (isSwitch(view)) {
      node.setMeasureFunc(() => ANDROID_SWITCH);
    } else {
      view.children.forEach((child, index) => {
        node.insertChild(this.build(child), index);
      });
    }
    return node;
  }

  /** The size that a view within a text takes for itself. */
  private measure(inline: NativeView) {
    // These frames are thrown away, as only the size matters here. The nodes stay in `placed`, and
    // `readInline` uses them again.
    const frames: Frames = new Map();
    this.solve(frames, [inline]);
    const { width, height } = frames.get(inline.tag) ?? NOWHERE;
    return { width, height };
  }

  private write(view: NativeView, room: number): Paragraph {
    const written = this.paragraphs.get(view) ?? new Map<number, Paragraph>();
    this.paragraphs.set(view, written);
    // Yoga may ask for several widths, and `read` asks once more with the final one, so each width
    // is laid out once.
    const paragraph = written.get(room) ?? this.layOutText(view, room);
    written.set(room, paragraph);
    return paragraph;
  }

  private layOutText(view: NativeView, room: number): Paragraph {
    const { props } = view;
    let spans = this.spans.get(view);
    if (!spans) {
      // An empty text falls through to the next choice. The last one, a single letter, gives a
      // field with nothing to show the height of a line.
      const typed = String(props.text || props.value || props.defaultValue || props.placeholder || 'I');
      spans = isField(view)
        ? [createSpan(this.device, typed, props)]
        : spansOf(this.device, view, (inline) => this.measure(inline));
      // A text without content still needs one span, from whose font its only line takes its
      // height.
      if (spans.length === 0) spans = [createSpan(this.device, '', props)];
      this.spans.set(view, spans);
    }
    if (!isField(view)) return layOutText(this.device, spans, room, Number(props.numberOfLines ?? 0));
    // A field of one line is given endless room, so it does not wrap however much is typed.
    return layOutText(this.device, spans, props.multiline ? room : Number.POSITIVE_INFINITY);
  }

  private read(frames: Frames, view: NativeView, parent?: Frame, origin: Corner = NOWHERE) {
    const placed = this.placed.get(view.tag);
    if (!placed) return;
    const { node } = placed;
    // Yoga flags the nodes that it has laid out anew. For the others, the box and insets from an
    // earlier run still hold.
    if (node.hasNewLayout()) {
      placed.box = node.getComputedLayout();
      if (isText(view))
        placed.insets = EDGES.map((edge) => node.getComputedPadding(edge) + node.getComputedBorder(edge));
      node.markLayoutSeen();
    }
    const { box, insets } = placed;
    const [left = 0, top = 0, right = 0, bottom = 0] = insets;
    // Done on every run, even for a box that was kept: the rounding also depends on `origin`,
    // which moves when a parent does.
    const rounded = roundBox(box, origin, this.device.screen.scale, isText(view) || isSwitch(view));
    const frame: Frame = { view, parent, ...rounded, inset: { left, top, right } };
    if (isApart(view)) Object.assign(frame, { parent: undefined, x: 0, y: 0 });
    frames.set(view.tag, frame);
    if (isText(view)) {
      // Uses the rounded width, which can differ from the one Yoga measured with. This paragraph
      // is the one that counts, as its lines are aligned within the final room.
      frame.paragraph = this.write(view, frame.width - left - right);
      // A field's only line stands in its middle.
      const free = frame.height - top - bottom - frame.paragraph.height;
      // In a field 48 high with 21.72 of padding and a line of 17, 9.28 is free, so the text moves
      // down by 4.64. A text taller than its field stays at the top padding.
      if (isField(view) && !view.props.multiline) frame.inset.top += Math.max(0, free / 2);
      this.readInline(frames, frame, frame.paragraph);
    } else {
      // Adds up the boxes before rounding, so that rounding errors do not pile up from level to
      // level.
      const corner = { left: origin.left + box.left, top: origin.top + box.top };
      for (const child of view.children) this.read(frames, child, frame, corner);
    }
  }

  private readInline(frames: Frames, parent: Frame, { lines }: Paragraph) {
    for (const { spans, baseline } of lines) {
      for (const { inline, x } of spans) {
        if (!inline) continue;
        // Solved again, now into the real frames and with the text as parent. A view on a line
        // that was cut off is not reached and gets no frame.
        this.solve(frames, [inline.view], parent);
        const frame = frames.get(inline.view.tag);
        if (frame)
          Object.assign(frame, { x: parent.inset.left + x, y: parent.inset.top + baseline - inline.height });
      }
    }
  }
}
