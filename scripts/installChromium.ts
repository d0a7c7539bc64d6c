import { existsSync } from 'node:fs';
import { once } from 'es-toolkit/function/once';
import { findChromium } from '@/e2e/support/chromium';
import { run } from './run';

/** Debian's own package where we may install one (as in CI), Playwright's download elsewhere. */
export const installChromium = once(async () => {
  if (findChromium()) return;
  const mayUseApt = process.getuid?.() === 0 && existsSync('/etc/debian_version');
  if (mayUseApt) {
    await run(
      'apt-get update -qq && DEBIAN_FRONTEND=noninteractive apt-get -o DPkg::Lock::Timeout=300 install -y -qq chromium-headless-shell >/dev/null',
    ).catch(console.error);
  }
  if (!findChromium()) await run('playwright install chromium');
});
