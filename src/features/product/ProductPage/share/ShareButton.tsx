/*
 * Draws a share pill in a bordered block and, on a press, reports the touch and opens the share
 * sheet with the product's web address.
 */
import { StyleSheet, View } from 'react-native';
import { reportTouch } from '@/analytics/monitoring/reporters';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { env } from '@/framework/env/env';
import { share } from '@/platform/share/share';
import { SharePill } from './SharePill';

/** Shares the product's page on the web shop. */
export function ShareButton({ productId }: { productId: string }) {
  // Built from the id alone, without category or title: P1 gives the site name followed by
  // /P1.html.
  const url = `${env.app.siteName}/${productId}.html`;

  // The touch is reported before the sheet opens, so it counts whatever comes of the share. A
  // rejected share is logged, which also keeps the promise from going unhandled.
  const onPress = () => {
    reportTouch(string(keys.dtCustomActions.pdpShare));
    share({ url, message: url }).catch(logError);
  };

  return (
    <View style={styles.block}>
      <SharePill
        title={string(keys.pdp.shareThisProduct)}
        label={string(keys.accessibilityLabels.shareThisProduct)}
        icon={assetsImages.shareIcon}
        onPress={onPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    paddingVertical: 30,
    borderTopWidth: 1,
    borderTopColor: palette.borderTertiary,
  },
});
