import type { NativeViews } from './NativeViews';
import type { Hardware, NativeView } from './types';

interface Source {
  uri?: string;
  html?: string;
  baseUrl?: string;
}

interface Page {
  /** Where it has been, and which of these it shows. */
  history: string[];
  index: number;
  /** Counts its loads: the next one ends the one before. */
  loads: number;
}

/** How an address is reached. The app is asked about what its pages lead to, and on iOS about all else too. */
type Way = 'opened' | 'followed' | 'back';

const STEP_MS = 50;

/** The pages of the app's web views, which send the events that the library's native side does. Nothing is drawn of them. */
export class WebPages {
  /** Pages that lead on by script once they have loaded, and where to. */
  readonly forwards = new Map<string, string>();
  /** What servers answer with another address. */
  readonly redirects = new Map<string, string>();
  /** The connection breaks off once a page has begun. */
  breaksOff = false;
  private readonly pages = new Map<number, Page>();
  private decision = true;

  constructor(
    private readonly hardware: Hardware,
    private readonly views: NativeViews,
  ) {}

  readonly module = {
    shouldStartLoadWithLockIdentifier: (shouldStart: boolean) => {
      this.decision = shouldStart;
    },
  };

  /** The address of the page that a view shows. */
  addressOf({ tag }: NativeView): string | undefined {
    const page = this.pages.get(tag);
    return page?.history[page.index];
  }

  /** React has drawn a web view, perhaps with another source. */
  draw(view: NativeView, previous?: NativeView) {
    const source = Object(view.props.newSource) as Source;
    if (previous && JSON.stringify(previous.props.newSource) === JSON.stringify(source)) return;
    this.pages.set(view.tag, this.pages.get(view.tag) ?? { history: [], index: -1, loads: 0 });
    const uri = source.html ? (source.baseUrl ?? 'about:blank') : (source.uri ?? 'about:blank');
    // The library takes such an address for a file, and the system then ends the app.
    if (this.hardware.os === 'ios' && !source.html && /^[a-z][a-z\d+.-]*:(?!\/\/[^/?#])/i.test(uri))
      return this.hardware.report(`An iPhone crashes at the web page ${uri}`);
    this.hardware.clock.later(() => this.load(view.tag, uri, 'opened'));
  }

  /** What the app tells a view to do. */
  command({ tag }: NativeView, name: string, [text]: unknown[]) {
    const page = this.pages.get(tag);
    if (!page) return;
    if (name === 'goBack' && page.index > 0) this.load(tag, page.history[page.index - 1] ?? '', 'back');
    if (name === 'reload') this.load(tag, page.history[page.index] ?? '', 'opened');
    const [, address] = /^location\.assign\((".*?")\)/.exec(String(text)) ?? [];
    if (name === 'injectJavaScript' && address) this.follow(tag, JSON.parse(address));
  }

  /** A link, a form or a script of the page leads elsewhere. */
  follow(tag: number, url: string) {
    this.hardware.clock.later(() => this.load(tag, url, 'followed'));
  }

  private tell(tag: number, name: string, url: string, more?: object) {
    const view = this.views.get(tag);
    const page = this.pages.get(tag);
    if (!view || !page) return;
    const canGo = { canGoBack: page.index > 0, canGoForward: page.index < page.history.length - 1 };
    this.views.fire(view, name, { url, title: '', loading: false, ...canGo, ...more });
  }

  private isAdmitted(tag: number, url: string, way: Way): boolean {
    if (way !== 'followed' && this.hardware.os === 'android') return true;
    this.decision = true;
    this.tell(tag, 'topShouldStartLoadWithRequest', url, { isTopFrame: true, lockIdentifier: 1 });
    return this.decision;
  }

  private fail(tag: number, url: string, description: string) {
    if (this.hardware.os === 'android') this.tell(tag, 'topLoadingFinish', url);
    this.tell(tag, 'topLoadingError', url, { code: -1, domain: 'NSURLErrorDomain', description });
  }

  private load(tag: number, url: string, way: Way) {
    const { clock, os, settings } = this.hardware;
    const page = this.pages.get(tag);
    if (!page || !this.isAdmitted(tag, url, way)) return;
    const load = ++page.loads;
    const soon = (run: () => void, steps: number) =>
      clock.later(() => page.loads === load && run(), steps * STEP_MS);

    if (settings && /^http:/i.test(url)) return this.fail(tag, url, 'Plain HTTP is not permitted');
    if (!/^(https?|about|data|blob):/i.test(url)) return this.fail(tag, url, 'Unknown scheme');

    const redirect = this.redirects.get(url);
    if (redirect) return this.follow(tag, redirect);
    this.tell(tag, 'topLoadingProgress', this.addressOf({ tag } as NativeView) ?? url, { progress: 0.1 });
    soon(() => {
      if (way === 'back') page.index--;
      else if (page.history[page.index] !== url) {
        page.history.splice(++page.index, Number.POSITIVE_INFINITY, url);
      }
      this.tell(tag, 'topLoadingStart', url, { loading: true });
    }, 1);
    soon(() => this.tell(tag, 'topLoadingProgress', url, { progress: 1 }), 2);
    // Android downloads such a file.
    if (this.breaksOff || (os === 'android' && url.endsWith('.pdf'))) return;
    soon(() => this.tell(tag, 'topLoadingFinish', url), 3);
    const next = this.forwards.get(url);
    if (next) soon(() => this.load(tag, next, 'followed'), 5);
  }
}
