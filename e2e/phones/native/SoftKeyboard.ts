import type { NativeViews } from './NativeViews';
import type { Hardware, NativeView, OS } from './types';

/** In points, above what the system keeps free below it. A small phone's is lower. */
const HEIGHTS: Record<OS, [small: number, large: number]> = { ios: [260, 302], android: [240, 290] };
const SMALL_SCREEN = 700;

/** The app's own bar above an iPhone's keyboard. */
const ACCESSORY_HEIGHT = 45;

const SLIDE_MS = 250;
const FRAME_MS = 17;

/** The system's keyboard. It comes with a field's focus, covers the screen's lower part, and goes with the focus. */
export class SoftKeyboard {
  private focused?: number;
  private height = 0;

  constructor(
    private readonly hardware: Hardware,
    private readonly views: NativeViews,
  ) {}

  /** Where it begins, or the screen ends. */
  get top(): number {
    return this.hardware.screen.height - this.height;
  }

  get field(): NativeView | undefined {
    return this.focused === undefined ? undefined : this.views.get(this.focused);
  }

  focus(field: NativeView) {
    if (this.focused === field.tag) return;
    this.leaveField();
    this.focused = field.tag;
    this.views.fire(field, 'topFocus');
    this.views.reveal(field);
    this.open(this.heightFor(field));
  }

  blur({ tag }: NativeView) {
    if (tag !== this.focused) return;
    this.leaveField();
    // Another field may take over at once.
    this.hardware.clock.later(() => this.focused === undefined && this.close());
  }

  /** Presses the return key, which also ends the typing unless the app has another use for it. */
  pressReturn() {
    const { field } = this;
    if (!field) return;
    this.views.fire(field, 'topSubmitEditing', { text: this.views.texts.textOf(field) });
    if (field.props.submitBehavior === 'blurAndSubmit') this.blur(field);
  }

  /** They take more room than letters do, of which the app hears as of a keyboard that opens. */
  showEmojis() {
    this.open(this.height + 40);
  }

  private leaveField() {
    const { field } = this;
    this.focused = undefined;
    if (!field) return;
    const text = this.views.texts.textOf(field);
    for (const event of ['topEndEditing', 'topBlur']) this.views.fire(field, event, { text });
  }

  private heightFor({ props }: NativeView): number {
    const { os, screen } = this.hardware;
    const height = HEIGHTS[os][screen.height < SMALL_SCREEN ? 0 : 1] + screen.insets.bottom;
    return height + (os === 'ios' && props.inputAccessoryViewID ? ACCESSORY_HEIGHT : 0);
  }

  private eventOf(height: number) {
    const { width, height: screenHeight, insets } = this.hardware.screen;
    const isIos = this.hardware.os === 'ios';
    return {
      duration: isIos ? SLIDE_MS : 0,
      easing: 'keyboard',
      endCoordinates: {
        screenX: 0,
        screenY: screenHeight - height,
        width,
        // Android's is counted from the navigation bar.
        height: isIos ? height : Math.max(0, height - insets.bottom),
      },
    };
  }

  private open(height: number) {
    const { os, emit, clock } = this.hardware;
    // An iPhone tells it anew for each field, Android only when something has changed.
    if (os === 'android' && height === this.height) return;
    this.height = height;
    const event = this.eventOf(height);
    if (os === 'ios') emit('keyboardWillShow', event);
    clock.later(
      () => this.height === height && emit('keyboardDidShow', event),
      os === 'ios' ? SLIDE_MS : FRAME_MS,
    );
  }

  private close() {
    const { os, emit, clock } = this.hardware;
    this.height = 0;
    const event = this.eventOf(0);
    if (os === 'ios') emit('keyboardWillHide', event);
    clock.later(
      () => this.height === 0 && emit('keyboardDidHide', event),
      os === 'ios' ? SLIDE_MS : FRAME_MS,
    );
  }
}
