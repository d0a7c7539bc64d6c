import type { Page } from '@playwright/test';

/** The page, or a part of it. */
type Scope = Pick<Page, 'getByRole'>;

export const button = (scope: Scope, name: string) => scope.getByRole('button', { name, exact: true });

export const option = (scope: Scope, name: string) => scope.getByRole('radio', { name, exact: true });

export const heading = (scope: Scope, name: string) => scope.getByRole('heading', { name });

export const selectedTab = (scope: Scope) => scope.getByRole('tab', { selected: true });
