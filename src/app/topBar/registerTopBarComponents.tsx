import type { ComponentType } from 'react';
import { ANIMATED_TITLE_NAME } from '@/foundation/navigation/topBarPresets';
import { SCREEN_WRAP_TOKEN } from '@/framework/app/tokens';
import { Injector } from '@/framework/di/Injector';
import { Navigation } from '@/platform/navigation/Navigation';

/** A top bar lies outside its screen's providers, so a component that reads the store brings its own. */
function withAppProviders(Component: ComponentType) {
  const ScreenWrap = Injector.require(SCREEN_WRAP_TOKEN);
  return () => (
    <ScreenWrap>
      <Component />
    </ScreenWrap>
  );
}

const loadBagIcons = () => import('@/features/shell/TopBar/BagIcon');

/** Registers the components that a top bar's options can name. */
export function registerTopBarComponents(): void {
  Navigation.registerComponent('BagIcon', async () => withAppProviders((await loadBagIcons()).BagIcon));
  Navigation.registerComponent('CategoryBagIcon', async () =>
    withAppProviders((await loadBagIcons()).CategoryBagIcon),
  );
  Navigation.registerComponent(
    ANIMATED_TITLE_NAME,
    async () => (await import('@/features/shell/TopBar/AnimatedTitle')).AnimatedTitle,
  );
  Navigation.registerComponent(
    'TopBarVevozaDuroduLogo',
    async () => (await import('@/features/shell/TopBar/TopBarLogo')).TopBarLogo,
  );
}
