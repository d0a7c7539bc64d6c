import type { NativeView } from '@/e2e/phones/native/types';

export const countViews = (views: NativeView[]): number =>
  views.reduce((count, { children }) => count + 1 + countViews(children), 0);
