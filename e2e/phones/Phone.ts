import { readFileSync } from 'node:fs';
import { type Context, Script } from 'node:vm';
import { compact } from 'es-toolkit/array/compact';
import { memoize } from 'es-toolkit/function/memoize';
import { loadYoga, type Yoga } from 'yoga-layout/load';
import { sandboxSettings } from '@/environments/sandbox';
import type { Sandbox } from '@/sandbox/createSandbox';
import { getCardKey } from '@/sandbox/payments/cardKey';
import { expressBuyer } from '@/sandbox/providers/klarnaExpressRoutes';
import { type BundleName, bundlePath } from '@/scripts/phoneBundles';
import { findDroppedProps } from './findDroppedProps';
import { findOverlaps, textsInSight } from './findOverlaps';
import { drawnTexts, findTextFaults } from './findTextFaults';
import { acceptOnPage } from './native/acceptOnPage';
import { Clock } from './native/Clock';
import { createRuntime } from './native/createRuntime';
import { Fonts } from './native/layout/Fonts';
import { Layout } from './native/layout/Layout';
import { NativeViews, shownChildren } from './native/NativeViews';
import type { Hardware, NativeView, OS, Props, Screen } from './native/types';
import { takePicture } from './pictures/takePicture';

const PATIENCE_MS = 60_000;
const LOOK_EVERY_MS = 250;
/** Longer than any button's guard against a second press, and than a sheet and its content take to appear. */
const AFTER_PRESS_MS = 2000;

/** By then the brand's loader has gone and what it covered has faded in. */
const UNTIL_STILL_MS = 3000;

/** More than a double tap takes. */
const IMPATIENT_MS = 700;

type Name = string | RegExp;

/** A blank that does not break is one to the shopper. */
const textOf = ({ type, props, children }: NativeView): string =>
  type === 'RCTRawText' ? String(props.text).replaceAll('\u00A0', ' ') : children.map(textOf).join('');

const NATIVE_ROLES: [type: RegExp, role: string][] = [
  [/TextInput/, 'textbox'],
  [/^RNC.*Picker$/, 'picker'],
  [/^RNCWebView$/, 'web page'],
];

const roleOf = ({ type, props }: NativeView) =>
  NATIVE_ROLES.find(([pattern]) => pattern.test(type))?.[1] ?? props.role ?? props.accessibilityRole;

const nameOf = (view: NativeView) => String(view.props.accessibilityLabel || textOf(view));

const isHidden = ({ type, props }: NativeView) =>
  // It stands on the keyboard, which is closed.
  type.includes('InputAccessory') ||
  props.importantForAccessibility === 'no-hide-descendants' ||
  props.accessibilityElementsHidden ||
  props.display === 'none';

const isDisabled = ({ props }: NativeView) => Object(props.accessibilityState).disabled === true;

const shown = (views: NativeView[]): NativeView[] =>
  views.filter((view) => !isHidden(view)).flatMap((view) => [view, ...shown(view.children)]);

/** What hides all else from a screen reader. */
const isSheet = ({ type, props }: NativeView) =>
  type.includes('ModalHostView')
    ? props.visible !== false
    : type === 'RNSFullWindowOverlay' && props.accessibilityContainerViewIsModal !== false;

export interface Installation {
  bundle: BundleName;
  /** A release is always the main brand. */
  brand?: 'qm' | 'tamsel';
  screen?: Partial<Screen>;
  answerDelay?: number;
  /** The system starts the app itself, as for a push message or a store nearby. */
  isInBackground?: boolean;
  /** VoiceOver or TalkBack is on, and presses for the shopper. */
  hasScreenReader?: boolean;
}

/** Phones of each kind that are sold in numbers. Android's width in points is no whole number of pixels. */
const SCREENS: Record<OS, Screen> = {
  ios: {
    width: 390,
    height: 844,
    scale: 3,
    fontScale: 1,
    insets: { top: 47, bottom: 34, left: 0, right: 0 },
  },
  android: {
    width: 390,
    height: 844,
    scale: 2.625,
    fontScale: 1,
    insets: { top: 24, bottom: 48, left: 0, right: 0 },
  },
};

/** Megabytes, which the phones of a process share. */
const readBundle = memoize((filename: string) => new Script(readFileSync(filename, 'utf8'), { filename }));

/** One of Metro's real bundles on a faked native side, used as a shopper would: by roles and labels. */
export class Phone {
  /** Logged errors and warnings, uncaught errors, and whatever a real phone would refuse. */
  readonly problems: Set<string>;
  private readonly hardware: Hardware;
  readonly views: NativeViews;
  private readonly layout: Layout;
  private readonly runtime: Context;

  /** Launches the app as a guest who has been here before. */
  static async launch(shop: Sandbox, installation: Installation) {
    return new Phone(shop, installation, await loadYoga());
  }

  private constructor(
    private readonly shop: Sandbox,
    private readonly installation: Installation,
    private readonly yoga: Yoga,
    earlier?: Phone,
  ) {
    const { bundle, brand = 'qm', screen, answerDelay = 0 } = installation;
    const { isInBackground = false, hasScreenReader = false } = installation;
    this.problems = earlier?.problems ?? new Set();
    const os = bundle.startsWith('ios') ? 'ios' : 'android';
    const report = (problem: string) => void this.problems.add(problem);
    const origin = sandboxSettings.STOREFRONT_URL;
    const cardPublicKey = getCardKey().publicKey;

    this.hardware = {
      os,
      screen: { ...SCREENS[os], ...screen },
      fonts: new Fonts(os),
      clock: new Clock((error) => report(`Uncaught: ${Object(error).stack ?? error}`)),
      shop: { ...shop, origin },
      answerDelay,
      isInBackground,
      hasScreenReader,
      openedOutside: [],
      storage: new Map(
        earlier?.hardware.storage ?? [
          ['FTUE', 'true'],
          ['hideFirstSwipeAnimation', 'true'],
        ],
      ),
      loops: new Set(),
      keychain: new Map(earlier?.hardware.keychain ?? [['/envName', `${brand}_dev`]]),
      settings: bundle.endsWith('release')
        ? { ...sandboxSettings, ADYEN_PUBLIC_KEY: cardPublicKey }
        : undefined,
      report,
      emit: (name, payload) => this.runtime.__rctDeviceEventEmitter.emit(name, payload),
    };
    this.layout = new Layout(this.hardware, yoga);
    this.views = new NativeViews(this.hardware, this.layout);
    this.runtime = createRuntime(this.hardware, this.views);
    this.runtime.__SANDBOX__ = { origin, cardPublicKey };

    readBundle(bundlePath(bundle)).runInContext(this.runtime);
    this.openWindow(1);
  }

  /** Ends the app in the middle of what it does, and launches it anew with what it has stored. */
  quit() {
    this.layout.forget();
    return new Phone(this.shop, this.installation, this.yoga, this);
  }

  private openWindow(rootTag: number) {
    this.runtime.RN$AppRegistry.runApplication('main', { rootTag, initialProps: {}, fabric: true });
  }

  /**
   * Android ends the window when the text size changes or memory runs short, and the script runs on without. The next
   * window can come with a link, which the main activity hands on first.
   */
  async renewWindow(link?: string) {
    this.runtime.RN$stopSurface(1);
    await this.wait(1000);
    if (link) this.hardware.emit('url', { url: link });
    this.openWindow(11);
  }

  /** Milliseconds since the launch, by the phone's own clock. */
  get elapsed() {
    return this.hardware.clock.elapsed;
  }

  /** Where React tells its developer tools what it draws. A release has none. */
  get reactTools() {
    return this.runtime.__REACT_DEVTOOLS_GLOBAL_HOOK__;
  }

  /** What the app keeps on the device under this name. */
  stored(name: string) {
    return this.hardware.storage.get(name);
  }

  /** What the app has opened in others. */
  get openedOutside() {
    return this.hardware.openedOutside;
  }

  set lacksOtherApps(isAlone: boolean) {
    this.hardware.lacksOtherApps = isAlone;
  }

  get icon() {
    return this.hardware.icon;
  }

  /** How many things turn, pulse or shimmer on and on. */
  get loops() {
    return this.hardware.loops.size;
  }

  /** Goes to another app, such as the bank's. */
  async leave() {
    this.hardware.emit('appStateDidChange', { app_state: 'background' });
    if (this.hardware.os === 'android') this.hardware.emit('appHasLeft', {});
    await this.wait(AFTER_PRESS_MS);
  }

  /** Comes back, perhaps from the system's settings. */
  async comeBack(changed?: Partial<Screen>) {
    const screen = Object.assign(this.hardware.screen, changed);
    const { insets, width, height } = screen;
    // Modals are still as large as the screen was.
    this.layout.forget();
    if (changed) this.hardware.emit('didUpdateDimensions', { window: screen, screen });
    this.views.tellAll('RNCSafeAreaProvider', 'topInsetsChange', {
      insets,
      frame: { x: 0, y: 0, width, height },
    });
    this.hardware.emit('appStateDidChange', { app_state: 'active' });
    await this.wait(AFTER_PRESS_MS);
  }

  wait(ms: number) {
    return this.hardware.clock.advance(ms);
  }

  /** Lets the screen come to rest, unless the shop's late answers have made the shopper impatient. */
  private rest(ms: number) {
    return this.wait(this.hardware.answerDelay ? IMPATIENT_MS : ms);
  }

  /** Every text that a screen reader would reach. */
  texts(): string[] {
    return shown(this.views.roots)
      .filter(({ type }) => type === 'RCTText')
      .map(textOf);
  }

  /** Where each text stands. */
  places() {
    const textsIn = (view: NativeView): NativeView[] =>
      view.type === 'RCTText' ? [view] : shownChildren(view).flatMap(textsIn);
    return this.views.roots.flatMap(textsIn).map((view) => [textOf(view), this.views.placeOf(view)] as const);
  }

  drawnTexts = () => drawnTexts(this.views);

  /** Every text and every label. */
  words(): string {
    const labels = shown(this.views.roots).map(({ props }) => props.accessibilityLabel ?? '');
    return [...this.texts(), ...labels].join('\n');
  }

  /** What the native views of a type are told. */
  propsOf(type: string): Props[] {
    return shown(this.views.roots)
      .filter((view) => view.type === type)
      .map(({ props }) => props);
  }

  /** Hands a link to the running app. */
  async openLink(url: string) {
    this.hardware.emit('url', { url });
    await this.rest(AFTER_PRESS_MS);
  }

  /** Holds what is on the screen to what a phone can show. */
  async look(name: Name) {
    const faults = [
      ...findTextFaults(this.views, this.hardware),
      ...findOverlaps(this.views, this.hardware.screen),
      ...this.views.findStrays(),
      ...findDroppedProps(this.views.roots),
    ];
    for (const fault of faults) this.hardware.report(fault);
    for (const { children } of shown(this.views.roots).filter(isSheet)) {
      if (!shown(children).some((view) => roleOf(view) === 'button'))
        this.hardware.report(`No screen reader finds a way out of "${children.map(textOf).join(' ')}"`);
    }
    if (process.env.PICTURES) await takePicture(this.views, this.hardware, String(name));
  }

  /** Waits for a text or a label. */
  async see(words: RegExp) {
    for (let waited = 0; waited < PATIENCE_MS; waited += LOOK_EVERY_MS) {
      if (words.test(this.words())) {
        await this.rest(UNTIL_STILL_MS);
        return this.look(words);
      }
      await this.wait(LOOK_EVERY_MS);
    }
    throw new Error(`Nothing reads ${words}. There is: ${this.texts().join(' | ')}`);
  }

  /** Waits for an enabled control of this role and name that a finger reaches; of several, the last, which lies on top. */
  async find(role: string, name: Name): Promise<NativeView> {
    const isNamed = (text: string) => (typeof name === 'string' ? text === name : name.test(text));
    const withRole = () =>
      shown(this.views.roots).filter((view) => roleOf(view) === role && !isDisabled(view));

    for (let waited = 0; waited < PATIENCE_MS; waited += LOOK_EVERY_MS) {
      const view = withRole().findLast((candidate) => isNamed(nameOf(candidate)));
      if (view && !this.views.coverOf(view)) return view;
      await this.wait(LOOK_EVERY_MS);
    }
    const seen = withRole();
    const cover = compact(
      seen.filter((view) => isNamed(nameOf(view))).map((view) => this.views.coverOf(view)),
    );
    if (cover.length > 0) throw new Error(`The ${role} ${name} lies under ${cover.join(' and ')}`);
    throw new Error(`No ${role} is called ${name}. There are: ${seen.map(nameOf).join(' | ')}`);
  }

  async press(role: string, name: Name) {
    const view = await this.find(role, name);
    await this.look(name);
    const { os, hasScreenReader } = this.hardware;
    if (hasScreenReader && (os === 'android' || view.props.onAccessibilityTap)) {
      this.views.fire(view, os === 'android' ? 'topClick' : 'topAccessibilityTap');
      return this.rest(AFTER_PRESS_MS);
    }
    await this.touch(view);
    await this.rest(AFTER_PRESS_MS);
  }

  /** Presses for so long that much can move meanwhile. */
  async hold(role: string, name: Name, ms: number) {
    await this.touch(await this.find(role, name), () => this.wait(ms));
    await this.rest(AFTER_PRESS_MS);
  }

  private async touch(view: NativeView, meanwhile = () => this.wait(50)) {
    const timestamp = this.hardware.clock.now();
    const touch = {
      identifier: 0,
      pageX: 5,
      pageY: 5,
      locationX: 5,
      locationY: 5,
      target: view.tag,
      timestamp,
    };
    this.views.fire(view, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] });
    await meanwhile();
    this.views.fire(view, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] });
  }

  /** Types key by key into the field with the focus, in the place of what it has. */
  private async enter(now: () => NativeView, entered: string) {
    this.views.texts.replace(now(), '');
    for (const key of entered) {
      await this.wait(50);
      this.views.texts.press(now(), key);
    }
    await this.wait(50);
    this.views.texts.rest();
  }

  /** Types into each field of these names, and leaves it. */
  async fill(texts: Record<string, string | undefined>) {
    for (const [name, entered = ''] of Object.entries(texts)) {
      const { tag, ...field } = await this.find('textbox', name);
      // Each key is answered by a new view.
      const now = () => this.views.get(tag) ?? { tag, ...field };
      this.views.fire(now(), 'topFocus');
      await this.wait(50);
      await this.enter(now, entered);
      for (const event of ['topEndEditing', 'topBlur']) {
        this.views.fire(now(), event, { text: this.views.texts.textOf(now()) });
        await this.wait(50);
      }
    }
  }

  /** Has the system fill in what it knows, which comes in one go and without the focus. */
  async autofill(texts: Record<string, string>) {
    for (const [name, text] of Object.entries(texts))
      this.views.texts.replace(await this.find('textbox', name), text);
    await this.wait(50);
  }

  async turnOn(name: Name) {
    this.views.fire(await this.find('switch', name), 'topChange', { value: true });
    await this.rest(AFTER_PRESS_MS);
  }

  /** Types into a field and stays there, with the keyboard open. */
  async type(name: Name, entered: string) {
    const field = await this.find('textbox', name);
    this.views.keyboard.focus(field);
    await this.rest(AFTER_PRESS_MS);
    await this.enter(() => this.views.get(field.tag) ?? field, entered);
    await this.rest(AFTER_PRESS_MS);
  }

  /** What can be read on the screen, above the keyboard and the bars. */
  textsInSight = () => textsInSight(this.views, this.hardware.screen);

  /** Chooses an option of a form's picker: on iOS on the wheel that it opens, on Android in the system's dialog. */
  async pick(name: string, option: string) {
    const isWheel = this.hardware.os === 'ios';
    if (isWheel) await this.press('spinbutton', name);
    // On Android the name tells the choice, too.
    const picker = await this.find('picker', new RegExp(`^${name}`));
    const items: { label: string; value?: string }[] = Object(picker.props.items);
    const index = items.findIndex(({ label }) => label === option);
    if (isWheel) this.views.fire(picker, 'topChange', { newIndex: index, newValue: items[index]?.value });
    else this.views.fire(picker, 'topSelect', { position: index });
    if (isWheel) await this.press('button', 'Keyboard done');
  }

  /** Presses Android's back key. */
  async pressBackKey() {
    this.hardware.emit('hardwareBackPress', {});
    await this.rest(AFTER_PRESS_MS);
  }

  /** Follows a link of a web page. */
  async followLink(page: Name, url: string) {
    const view = await this.find('web page', page);
    if (!this.hardware.hasScreenReader) await this.touch(view);
    this.views.webPages.follow(view.tag, url);
    await this.rest(AFTER_PRESS_MS);
  }

  /** The address of the page that a web view shows. */
  async addressOn(page: Name) {
    return this.views.webPages.addressOf(await this.find('web page', page));
  }

  /** Accepts what a payment provider asks on its page, which then leads back to the shop. */
  async approvePayment() {
    const page = await this.find('web page', /^Pay with/);
    const url = await acceptOnPage(this.hardware, Object(page.props.newSource).uri);
    await this.followLink(/^Pay with/, url);
  }

  /** Goes on with the account that the provider knows. On iOS the system shows the page, and has done so by now. */
  async approveSignIn() {
    if (this.hardware.os === 'ios') return;
    const page = await this.find('web page', 'Sign In');
    await this.followLink('Sign In', await acceptOnPage(this.hardware, Object(page.props.newSource).uri));
  }

  /** Signs in on the page of Klarna's express button, which tells the app the buyer's address. */
  async shareAddress() {
    const page = await this.find('web page', 'Pay with Klarna');
    const [, seal] = /postMessage\("([^"]+)"/.exec(Object(page.props.newSource).html) ?? [];
    this.views.fire(page, 'topMessage', { data: seal + JSON.stringify(expressBuyer) });
    await this.rest(AFTER_PRESS_MS);
  }

  /** Drags the row that a control lies in, and gives the offset at which it comes to rest. */
  async drag(role: string, name: Name, distance: number) {
    const view = await this.find(role, name);
    const row = this.views.scrollerOf(view);
    const drag = async () => {
      this.views.drag(view, distance);
      await this.wait(50);
    };
    // Android keeps a drag's touch from the script.
    await (this.hardware.os === 'ios' ? this.touch(view, drag) : drag());
    await this.rest(AFTER_PRESS_MS);
    return this.views.offsetOf(row).x;
  }

  /** Plays with an iPhone's sheet from now on, as one does while waiting. */
  dragSheet() {
    this.views.dragSheet();
  }

  /** Scrolls every list. */
  async scrollTo(y: number) {
    for (const view of shown(this.views.roots).filter(({ type }) => type === 'RCTScrollView'))
      this.views.scroll(view, { x: this.views.offsetOf(view).x, y });
    await this.wait(300);
  }

  /** Scrolls down and back, which runs whatever follows the scroll position. */
  async scroll() {
    for (const y of [300, 900, 0]) await this.scrollTo(y);
  }
}
