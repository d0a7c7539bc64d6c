import { type Config, Direction, Edge, Errata, MeasureMode, type Node, type Yoga } from 'yoga-layout/load';
import type { Device, NativeView } from '../types';
import { createSpan, layOutText, type Paragraph, type Span, spansOf } from './paragraph';
import { applyStyle } from './yogaStyle';

/** A view's place within its parent, in points. */
export interface Frame {
  view: NativeView;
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

const isField = ({ type }: NativeView) => type.includes('TextInput');
const isText = (view: NativeView) => view.type === 'RCTText' || isField(view);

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
  private readonly spans = new WeakMap<NativeView, Span[]>();
  /** By the width that each text was given. */
  private readonly paragraphs = new WeakMap<NativeView, Map<number, Paragraph>>();

  constructor(
    private readonly device: Device,
    private readonly yoga: Yoga,
  ) {
    this.config = yoga.Config.create();
    this.config.setPointScaleFactor(device.screen.scale);
    this.config.setErrata(Errata.All);
  }

  layOut(roots: NativeView[]): Frames {
    const frames: Frames = new Map();
    const { width, height } = this.device.screen;
    this.solve(roots, (view, node) => this.read(frames, view, node), width, height);
    return frames;
  }

  private solve(
    views: NativeView[],
    read: (view: NativeView, node: Node) => void,
    width?: number,
    height?: number,
  ) {
    const surface = this.yoga.Node.create(this.config);
    views.forEach((view, index) => {
      surface.insertChild(this.build(view), index);
    });
    surface.setWidth(width);
    surface.setHeight(height);
    surface.calculateLayout(width, height, Direction.LTR);
    views.forEach((view, index) => {
      read(view, surface.getChild(index));
    });
    surface.freeRecursive();
  }

  private build(view: NativeView): Node {
    const { os, screen } = this.device;
    const node = this.yoga.Node.create(this.config);
    if (isField(view) && os === 'android') {
      for (const [name, padding] of Object.entries(FIELD_PADDING))
        if (view.props.padding == null && view.props[name] == null) applyStyle(node, padding);
    }
    applyStyle(node, view.props);
    if (isApart(view)) applyStyle(node, { width: screen.width, height: screen.height });

    if (isText(view)) {
      node.setMeasureFunc((width, widthMode, height, heightMode) => {
        const room = widthMode === MeasureMode.Undefined ? Number.POSITIVE_INFINITY : width;
        const text = this.write(view, room);
        const fills = widthMode === MeasureMode.Exactly || (os === 'android' && text.lines.length > 1);
        return {
          width: fills && room < Number.POSITIVE_INFINITY ? room : Math.min(text.width, room),
          height: heightMode === MeasureMode.Undefined ? text.height : Math.min(text.height, height),
        };
      });
    } else if (view.type === 'AndroidSwitch') {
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
    let size = { width: 0, height: 0 };
    this.solve([inline], (_view, node) => {
      size = node.getComputedLayout();
    });
    return size;
  }

  private write(view: NativeView, room: number): Paragraph {
    const written = this.paragraphs.get(view) ?? new Map<number, Paragraph>();
    this.paragraphs.set(view, written);
    const paragraph = written.get(room) ?? this.layOutText(view, room);
    written.set(room, paragraph);
    return paragraph;
  }

  private layOutText(view: NativeView, room: number): Paragraph {
    const { props } = view;
    let spans = this.spans.get(view);
    if (!spans) {
      const typed = String(props.text || props.value || props.defaultValue || props.placeholder || 'I');
      spans = isField(view)
        ? [createSpan(this.device, typed, props)]
        : spansOf(this.device, view, (inline) => this.measure(inline));
      if (spans.length === 0) spans = [createSpan(this.device, '', props)];
      this.spans.set(view, spans);
    }
    if (!isField(view)) return layOutText(this.device, spans, room, Number(props.numberOfLines ?? 0));
    return layOutText(this.device, spans, props.multiline ? room : Number.POSITIVE_INFINITY);
  }

  private read(frames: Frames, view: NativeView, node: Node, parent?: Frame) {
    const { left, top, width, height } = node.getComputedLayout();
    const insetOf = (edge: Edge) => node.getComputedPadding(edge) + node.getComputedBorder(edge);
    const inset = { left: insetOf(Edge.Left), top: insetOf(Edge.Top), right: insetOf(Edge.Right) };
    const frame: Frame = { view, parent, x: left, y: top, width, height, inset };
    if (isApart(view)) Object.assign(frame, { parent: undefined, x: 0, y: 0 });
    frames.set(view.tag, frame);
    if (isText(view)) {
      frame.paragraph = this.write(view, width - inset.left - inset.right);
      // A field's only line stands in its middle.
      const free = height - inset.top - insetOf(Edge.Bottom) - frame.paragraph.height;
      if (isField(view) && !view.props.multiline) inset.top += Math.max(0, free / 2);
      this.readInline(frames, frame, frame.paragraph);
    } else if (node.getChildCount() > 0) {
      view.children.forEach((child, index) => {
        this.read(frames, child, node.getChild(index), frame);
      });
    }
  }

  private readInline(frames: Frames, parent: Frame, { lines }: Paragraph) {
    for (const { spans, baseline } of lines) {
      for (const { inline, x } of spans) {
        if (!inline) continue;
        this.solve([inline.view], (view, node) => this.read(frames, view, node, parent));
        const frame = frames.get(inline.view.tag);
        if (frame)
          Object.assign(frame, { x: parent.inset.left + x, y: parent.inset.top + baseline - inline.height });
      }
    }
  }
}
