import { nativeText } from '@/testing/nativeText';
import type { NativeViews } from './NativeViews';
import type { Hardware, NativeView } from './types';

/** The keyboards that offer words, and have one in progress. */
const TEXT_KEYBOARDS = [undefined, 'default', 'email-address'];

/** The field of the initials shows at once what can be stitched. */
const INITIALS = 'Enter Text';

/** What the phone's own fields hold. The app hears of it afterwards. */
export class FieldTexts {
  private readonly fields = new Map<number, { text: string; edits: number }>();
  /** The field whose last key the app has yet to answer. */
  private typing?: number;

  constructor(
    private readonly hardware: Hardware,
    private readonly views: NativeViews,
  ) {}

  private fieldOf({ tag, props }: NativeView) {
    const field = this.fields.get(tag) ?? { text: String(props.text ?? ''), edits: 0 };
    this.fields.set(tag, field);
    return field;
  }

  textOf = (view: NativeView): string => this.fieldOf(view).text;

  private change(view: NativeView, text: string) {
    const field = this.fieldOf(view);
    field.text = nativeText(this.hardware.os, view.props, text);
    field.edits++;
    this.views.fire(view, 'topChange', { text: field.text, eventCount: field.edits });
  }

  /** Puts a text in the place of the field's, as a password manager does. */
  replace(view: NativeView, text: string) {
    this.rest();
    this.change(view, text);
  }

  /** Adds a letter or a digit at the end. */
  press(view: NativeView, key: string) {
    this.typing = view.tag;
    this.change(view, this.textOf(view) + key);
  }

  /** From here on the app may write what it likes. */
  rest() {
    this.typing = undefined;
  }

  /** Takes a text of the app's, unless another key has been pressed meanwhile. */
  write(view: NativeView, [edits, text]: unknown[]) {
    const field = this.fieldOf(view);
    if (Number(edits) < field.edits || typeof text !== 'string' || text === field.text) return;
    const { accessibilityLabel, keyboardType } = view.props;
    if (this.typing === view.tag && TEXT_KEYBOARDS.includes(keyboardType) && accessibilityLabel !== INITIALS)
      this.hardware.report(`The app makes "${text}" of "${field.text}" while that is typed`);
    field.text = text;
  }
}
