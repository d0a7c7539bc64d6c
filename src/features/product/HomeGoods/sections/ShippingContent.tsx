/*
 * Shows the shipping text it is given, passed through `withoutLinks` before rendering, and below
 * it one link to the returns page. That link opens in the app's web view through the navigator.
 */
import { StyleSheet, View } from 'react-native';
import { HtmlText } from '@/components/HtmlText/HtmlText';
import { homeStyles } from '@/features/product/HomeGoods/homeStyles';
import { TextLink } from '@/features/product/HomeGoods/TextLink';
import { withoutLinks } from '@/features/product/ProductPage/bars/productTexts';
import { toWebView } from '@/foundation/destinations/web';
import { keys, string } from '@/foundation/i18n/i18n';
import { env } from '@/framework/env/env';
import { useNavigator } from '@/framework/navigator/useNavigator';

/**
 * Starts with a slash because it is appended directly to the site name, with nothing put between
 * the two.
 */
const RETURNS_PATH = '/support?a=Home-Shipping-and-Delivery-Information---id--YWU3Q97NQ_OuonpD7kjNgQ';

/** `description` is HTML. */
export function ShippingContent({ description }: { description: string }) {
  const navigator = useNavigator();

  return (
    <View style={styles.parts}>
      <HtmlText
        html={withoutLinks(description)}
        textStyle={homeStyles.body}
        headingStyle={homeStyles.heading}
      />
      <TextLink
        text={string(keys.pdp.seeReturnsCancellationInformation)}
        style={homeStyles.body}
        onPress={() => navigator.open(...toWebView({ uri: env.app.siteName + RETURNS_PATH }))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  parts: { gap: 20 },
});
