import { useEffect, useState } from 'react';
import { logError } from '@/foundation/errors/logError';
import { fontText } from '@/foundation/theme/fonts';
import { loadBrandFonts } from '@/foundation/theme/loadBrandFonts';
import { palette } from '@/foundation/theme/palette';
import { NavigationRoot } from '@/platform/navigation/NavigationRoot';
import type { NavigationAppearance } from '@/platform/navigation/views/types';
import { PlatformHost } from '@/platform/PlatformHost';
import { LoadFailure } from './LoadFailure';

const appearance: NavigationAppearance = {
  fontFamily: fontText,
  textColor: palette.textPrimary,
  backgroundColor: palette.systemBackgroundPrimary,
  separatorColor: palette.dividerPrimary,
  badgeTextColor: palette.textButtonLabelPrimary,
};

export function Root() {
  const [fontsSettled, setFontsSettled] = useState(false);

  useEffect(() => {
    // Text that a phone has drawn before its font came keeps the system's. Without the fonts the app still runs.
    void loadBrandFonts()
      .catch(logError)
      .then(() => setFontsSettled(true));
  }, []);

  return (
    <PlatformHost>
      {fontsSettled ? <NavigationRoot appearance={appearance} LoadFailure={LoadFailure} /> : null}
    </PlatformHost>
  );
}
