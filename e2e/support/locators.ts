import type { Page } from '@playwright/test';

/** The page, or a part of it. */
type Scope = Pick<Page, 'getByRole'>;

export const button = (scope: Scope, name: string) => scope.getByRole('button', { name, exact: true });

export const option = (scope: Scope, name: string) => scope.getByRole('radio', { name, exact: true });

export const heading = (scope: Scope, name: string) => scope.getByRole('heading', { name });

/** The bottom bar's tabs. A screen's own come before them in the page. */
export const bottomTabs = (scope: Scope) => scope.getByRole('tablist').last();

export const selectedTab = (scope: Scope) => bottomTabs(scope).getByRole('tab', { selected: true });

export const section = (scope: Scope, name: string) => scope.getByRole('region', { name });

export const tab = (scope: Scope, name: string) => scope.getByRole('tab', { name, exact: true });
