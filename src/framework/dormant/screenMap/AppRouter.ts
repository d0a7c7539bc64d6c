import { noop } from 'es-toolkit/function/noop';
import { cloneDeep } from 'es-toolkit/object/cloneDeep';
import { cloneDeepWith } from 'es-toolkit/object/cloneDeepWith';
import { attempt } from 'es-toolkit/util/attempt';
import { match } from 'path-to-regexp';
import { QVNetwork } from '@/framework/network/QVNetwork';
import type { Navigator } from './Navigator';
import type { AppRouteEntry, LayoutComponent, PublishedPageRoute, ScreenMapAppConfig } from './types';

type Params = Record<string, string | undefined>;
type Routes = Record<string, AppRouteEntry | PublishedPageRoute>;

interface PublishedPage extends Pick<PublishedPageRoute, 'pageId' | 'title'> {
  path?: string;
  /** The page's layout, as JSON text. */
  content?: string;
}

const TIMEOUT_MS = 30_000;
const NOT_FOUND: LayoutComponent = {
  name: 'NotFound',
  options: { topBar: { title: { text: '404 Not Found' } } },
};

/** The path's parameters, when the pattern takes it. An editor's pattern that cannot be read takes no path. */
function paramsOf(pattern: string, path: string): Params | undefined {
  const [, result] = attempt(() => match<Params>(pattern)(path));
  return result ? result.params : undefined;
}

function toPageRoute({ pageId, title, content = '' }: PublishedPage): PublishedPageRoute {
  const [, parsed] = attempt(() => JSON.parse(content));
  const layout = parsed ?? undefined;
  const list = (name: string): unknown[] => {
    const value: unknown = layout?.props?.[name];
    return Array.isArray(value) ? value : [];
  };
  return {
    pageId,
    title,
    content: layout,
    dataInputs: list('dataInputs'),
    defaultInputs: list('defaultInputs'),
  };
}

function isPageFor(
  pattern: string,
  { dataInputs, defaultInputs }: PublishedPageRoute,
  path: string,
): boolean {
  const params = paramsOf(pattern, path);
  if (!params) return false;
  if (Object.keys(params).length === 0) return true;
  return (
    defaultInputs.length > 0 &&
    defaultInputs.length === dataInputs.length &&
    dataInputs.every((name, index) => params[String(name)] === defaultInputs[index])
  );
}

const pageScreen = ({ title = '', content }: PublishedPageRoute): LayoutComponent => ({
  name: 'CMS',
  passProps: { defaultLayout: content },
  options: { topBar: { title: { text: title } } },
});

/** Gives a screen-map app web-style paths: its own routes, and the pages that editors have published. */
export class AppRouter {
  readonly cmsToken: string;
  readonly appId?: string;
  readonly networkClient: QVNetwork;
  readonly appRoutes: Record<string, AppRouteEntry>;
  pageRoutes: Record<string, PublishedPageRoute> = {};
  routerConfig: Routes = {};

  constructor({ env = {}, routerConfig = {} }: Pick<ScreenMapAppConfig, 'env' | 'routerConfig'>) {
    this.cmsToken = env.cmsToken ?? '';
    this.appId = env.engagement?.appId;
    this.appRoutes = routerConfig;
    this.networkClient = new QVNetwork({
      baseURL: env.engagement?.baseURL,
      timeout: TIMEOUT_MS,
      headers: { 'Content-Type': 'application/json' },
    });
  }

  async loadRoutes(): Promise<void> {
    this.pageRoutes = await this.fetchPageRoutes();
    this.routerConfig = { ...this.appRoutes, ...this.pageRoutes };
  }

  getConfig() {
    return cloneDeep({ user: this.pageRoutes, app: this.appRoutes });
  }

  /** All routes. A page takes the place of the app's route of the same path, unless that path has parameters. */
  getWebRouterConfig(): Routes {
    const pages = Object.entries(this.pageRoutes).filter(
      ([path]) => !(path in this.appRoutes && path.includes(':')),
    );
    return cloneDeep({ ...this.appRoutes, ...Object.fromEntries(pages) });
  }

  /** Opens the published page of a path, else the app's route, else the page for "not found". Never rejects. */
  async url(navigator: Navigator, path?: string): Promise<void> {
    if (!path) return;
    const push = (component: LayoutComponent) => navigator.push({ component }).catch(noop);

    const [, page] = Object.entries(this.pageRoutes).find((entry) => isPageFor(...entry, path)) ?? [];
    if (page) return push(pageScreen(page));

    const [pattern = '', route] = Object.entries(this.appRoutes).find(([each]) => paramsOf(each, path)) ?? [];
    if (route?.tabIndex !== undefined) return navigator.switchToTab({ tabIndex: route.tabIndex });
    if (route?.screen) {
      return push({
        name: route.screen,
        passProps: this.findPropKeys(route.passProps, paramsOf(pattern, path)),
      });
    }

    const notFoundPage = this.pageRoutes['/404'];
    return push(notFoundPage ? pageScreen(notFoundPage) : NOT_FOUND);
  }

  /** A copy of the props in which each value that names a parameter is that parameter's value, at any depth. */
  findPropKeys(props: object = {}, params: Params = {}): object {
    const values = new Map<unknown, string | undefined>(Object.entries(params));
    return cloneDeepWith(props, (value) => values.get(value) || undefined);
  }

  async fetchPageRoutes(): Promise<Record<string, PublishedPageRoute>> {
    const filter = JSON.stringify({ where: { appId: this.appId, deleted: 0, active: 1 }, order: 'title' });
    const { data } = await this.networkClient.get<PublishedPage[] | undefined>(
      `PublishedPages?filter=${encodeURIComponent(filter)}`,
      { headers: { Authorization: `Bearer ${this.cmsToken}` } },
    );
    return Object.fromEntries(
      (data || []).flatMap((page) => (page.path ? [[page.path, toPageRoute(page)]] : [])),
    );
  }
}
