import { takeWhile } from 'es-toolkit/array/takeWhile';
import type { NativeViews } from './NativeViews';
import type { Hardware, NativeView } from './types';

const ANIMATION_MS = 500;
/** Without an animation, a controller still comes and goes only after the frame. */
const FRAME_MS = 17;

/** One of the full-size views in the window, each of which lies over those before it. */
interface Layer {
  /** The native view's whose content it shows. */
  tag: number;
  /** Whether a view controller has been presented for it. */
  isPresented: boolean;
  isAnimated: boolean;
  /** While it is on its way in, it takes no touches. */
  isComing?: boolean;
  /** While it is on its way out, what waits for the end of that. */
  leaving?: (() => void)[];
}

const APP: Layer = { tag: 0, isPresented: true, isAnimated: false };

const isModal = ({ type }: NativeView) => type.includes('ModalHostView');
const isPage = ({ type }: NativeView) => type === 'RNSModalScreen';
const isCard = ({ type }: NativeView) => type === 'RNSScreen';
const isOverlay = ({ type }: NativeView) => type === 'RNSFullWindowOverlay';

/** Whether a view's content stands in the window apart from what lies around it. */
const isLayer = (view: NativeView) => isModal(view) || isPage(view) || isOverlay(view);

/** Whether the window shows a view in a way of its own. */
export const isPresented = (view: NativeView) => isLayer(view) || isCard(view);

const takesTouches = ({ props, children }: NativeView): boolean =>
  props.display !== 'none' &&
  (props.pointerEvents === 'box-none' ? children.some(takesTouches) : props.pointerEvents !== 'none');

/** What a screen reader says first of a view. */
export const labelOf = ({ props, children }: NativeView): unknown =>
  props.accessibilityLabel ?? children.map(labelOf).find(Boolean);

/**
 * An iPhone's window. React Native's modals and the navigator's pages are presented there by view controllers, of which
 * neither kind knows the other. A controller that presents another, were that on its way out, can present no more: UIKit
 * passes over the wish. And one that is told to leave sends away what it presents, and itself only when there is nothing.
 */
export class IosWindow {
  private layers = [APP];
  /** The modals that React Native has asked for, whatever became of them. */
  private modals = new Set<number>();
  private pages: NativeView[] = [];
  private shownPages: number[] = [];
  private isChangingPages = false;
  private cards = new Set<number>();
  private draggedSheet?: number;

  constructor(
    private readonly hardware: Hardware,
    private readonly views: NativeViews,
  ) {}

  /** A finger takes hold of the sheet on top, if it can be dragged, and will let it go again. */
  dragSheet() {
    const view = this.views.get(this.controllers.at(-1)?.tag ?? APP.tag);
    if (view?.props.stackPresentation === 'modal' && view.props.gestureEnabled !== false)
      this.draggedSheet = view.tag;
  }

  /** Follows a commit. The views come as React puts them into their parents, the inner ones first. */
  update(views: NativeView[]) {
    const cards = views.filter(isCard);
    for (const card of cards) {
      if (this.cards.has(card.tag)) continue;
      const around = this.views.parentOf(card);
      // A new stack is put up as it is, and so is a new tab.
      if (around?.type === 'RNSScreenStack' && around.children.some(({ tag }) => this.cards.has(tag)))
        this.checkCard(card);
      const ms = card.props.stackAnimation === 'none' ? FRAME_MS : ANIMATION_MS;
      this.hardware.clock.later(() => this.tell(card.tag, 'topAppear'), ms);
    }
    this.cards = new Set(cards.map(({ tag }) => tag));

    this.layers = this.layers.filter(({ tag, isPresented }) => isPresented || this.views.get(tag));
    for (const { tag } of views.filter(isOverlay))
      if (this.layers.every((layer) => layer.tag !== tag))
        this.layers.push({ tag, isPresented: false, isAnimated: false });

    const visible = views.filter((view) => isModal(view) && view.props.visible !== false);
    for (const tag of this.modals) {
      if (visible.some((modal) => modal.tag === tag)) continue;
      this.modals.delete(tag);
      this.dismiss(tag, () => this.tell(tag, 'topDismiss'));
    }
    for (const modal of visible.reverse()) {
      const presenter = this.layerAround(this.views.parentOf(modal));
      const isInWindow = this.layers.some(({ tag }) => tag === presenter) && !this.views.isOutOfView(modal);
      if (!isInWindow || this.modals.has(modal.tag)) continue;
      this.modals.add(modal.tag);
      this.present(modal, presenter, () => this.tell(modal.tag, 'topShow'));
    }

    this.pages = views.filter(isPage);
    this.changePages();
  }

  /** What lies over a view and takes the touches meant for it. */
  coverOf(view: NativeView): string | undefined {
    const own = this.layers.findIndex(({ tag }) => tag === this.layerAround(view));
    if (own < 0) return 'the window, in which it never came up';
    if (this.layers[own]?.isComing) return 'the window, in which it is still coming up';
    const cover = this.layers.slice(own + 1).find(({ tag, isPresented, leaving }) => {
      const content = this.views.get(tag)?.children ?? [];
      return !leaving && (isPresented || content.some(takesTouches));
    });
    if (!cover) return undefined;
    const content = this.views.get(cover.tag);
    return content ? `"${labelOf(content)}"` : 'an invisible view controller';
  }

  /**
   * A stack changes its cards only while it is in the window, and no modal above it is leaving. A full-screen page takes it
   * out of the window.
   */
  private checkCard(card: NativeView) {
    const own = this.layers.findIndex(({ tag }) => tag === this.layerAround(card));
    const above = this.layers.slice(own + 1).filter(({ isPresented, leaving }) => isPresented && !leaving);
    const isLate = above.some(({ tag }) => {
      const modal = this.views.get(tag);
      return !modal || modal.props.stackPresentation === 'fullScreenModal';
    });
    if (own >= 0 && above.length > 0 && (isLate || card.props.stackAnimation !== 'none'))
      this.hardware.report('The old screen shows before the one that was opened under a modal');
  }

  private layerAround(view: NativeView | undefined): number {
    if (!view) return APP.tag;
    return isLayer(view) ? view.tag : this.layerAround(this.views.parentOf(view));
  }

  private get controllers() {
    return this.layers.filter(({ isPresented }) => isPresented);
  }

  private present({ tag, props }: NativeView, presenter: number, onShown: () => void) {
    const top = this.controllers.at(-1);
    if (top?.tag !== presenter || top.leaving) return;
    const isAnimated = (props.animationType ?? props.stackAnimation) !== 'none';
    const layer: Layer = { tag, isPresented: true, isAnimated, isComing: true };
    this.layers.push(layer);
    this.hardware.clock.later(
      () => {
        layer.isComing = false;
        onShown();
      },
      isAnimated ? ANIMATION_MS : FRAME_MS,
    );
  }

  private dismiss(tag: number, onGone: () => void) {
    const { controllers } = this;
    const own = controllers.findIndex((layer) => layer.tag === tag);
    const going = controllers.slice(Math.min(own + 1, controllers.length - 1));
    const [first] = going;
    if (own < 0 || !first || first.leaving) return;
    // The end of the drag is taken for the sheet's, which stays.
    if (going.some((layer) => layer.tag === this.draggedSheet)) return onGone();
    first.leaving = [onGone];
    for (const layer of going) layer.leaving ??= [];
    this.hardware.clock.later(
      () => {
        this.layers = this.layers.filter((layer) => !going.includes(layer));
        for (const layer of going) this.tell(layer.tag, 'topDismissed');
        for (const goOn of going.flatMap(({ leaving = [] }) => leaving)) goOn();
      },
      first.isAnimated ? ANIMATION_MS : FRAME_MS,
    );
  }

  /** As react-native-screens does it: one change at a time, for which whatever is in the way has to leave. */
  private changePages() {
    const kept = takeWhile(this.shownPages, (tag, index) => this.pages[index]?.tag === tag);
    const added = this.pages.slice(kept.length);
    if (this.isChangingPages || (added.length === 0 && kept.length === this.shownPages.length)) return;
    this.isChangingPages = true;

    const finish = () => {
      this.isChangingPages = false;
      this.changePages();
    };
    const presenter = kept.at(-1) ?? APP.tag;
    const show = () => {
      this.shownPages = kept;
      if (added.length === 0) finish();
      for (const [index, page] of added.entries()) {
        this.present(page, added[index - 1]?.tag ?? presenter, () => {
          this.shownPages.push(page.tag);
          this.tell(page.tag, 'topAppear');
          if (page === added.at(-1)) finish();
        });
      }
    };
    const { controllers } = this;
    const inTheWay = controllers[controllers.findIndex(({ tag }) => tag === presenter) + 1];
    if (!inTheWay) show();
    else if (inTheWay.leaving) inTheWay.leaving.push(show);
    else this.dismiss(presenter, show);
  }

  private tell(tag: number, event: string) {
    const view = this.views.get(tag);
    if (view) this.views.fire(view, event);
  }
}
