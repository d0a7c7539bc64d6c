/*
 * Draws the account page that offers sign-in and account creation: a welcome block, optional
 * feature sections, a list of links and the live chat, inside one scrolling frame. A single
 * animation object joins the frame to the scrolling: the frame receives it whole, and the scroll
 * view feeds it through handleScrollContent. Feature flags, brand rules and the environment name
 * decide on each render which sections and links are passed on.
 */
import { StyleSheet, View } from 'react-native';
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { LinkList } from '@/features/account/LinkList';
import { ChangeAppIconBanner } from '@/features/appIcon/ChangeAppIconBanner';
import { LiveChat } from '@/features/liveChat/LiveChat';
import { AccountWishlistCarousel } from '@/features/wishlist/AccountWishlistCarousel';
import { brandRules } from '@/foundation/brand/brandRules';
import { toContactUs, toFoundations, toSupport } from '@/foundation/destinations/account';
import { toStores } from '@/foundation/destinations/stores';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { useHeaderOpacityAnimation } from '@/foundation/hooks/useHeaderOpacityAnimation';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { env } from '@/framework/env/env';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { AccountFrame } from '@/screens/Account/AccountFrame';
import { Section } from '@/screens/Account/Section';
import { GuestWelcome } from './GuestWelcome';

const texts = keys.account.accountSettings;

export function AccountGuest({ componentId }: { componentId: string }) {
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'account-quest', 'account');
  const navigator = useNavigator();
  const animation = useHeaderOpacityAnimation();

  // A condition that fails leaves `false` in the array instead of shortening it, so LinkList has
  // to accept `false` beside real links. With a stores tab and an environment named "production"
  // the value is [false, support, contact us, false]. The environment test matches part of the
  // name, so "dev2" counts as well.
  const links = [
    !brandRules.hasStoresTab && {
      title: string(keys.screenTitles.storesFind),
      // The destination function returns the arguments of `open` as a list, hence the spread. It
      // runs on the press, not during the render.
      onPress: () => navigator.open(...toStores()),
    },
    { title: string(texts.support), onPress: () => navigator.open(...toSupport()) },
    {
      title: string(texts.contactUs),
      label: string(keys.accessibilityLabels.contactUs),
      onPress: () => navigator.open(...toContactUs()),
    },
    env.app.envName.includes('dev') && {
      title: string(texts.foundations),
      onPress: () => navigator.open(...toFoundations()),
    },
  ];

  return (
    <AccountFrame
      componentId={componentId}
      animation={animation}
      scrollViewProps={{ onScroll: animation.handleScrollContent, contentContainerStyle: styles.page }}
    >
      <GuestWelcome />
      <View style={styles.sections}>
        {featureEnabled(Features.APP_ICONS) && <ChangeAppIconBanner />}
        {featureEnabled(Features.WISHLIST) && (
          <Section title={string(keys.account.wishlist)}>
            <AccountWishlistCarousel />
          </Section>
        )}
        <View style={styles.links}>
          <LinkList links={links} rowStyle={styles.link} />
        </View>
      </View>
      <LiveChat accountPage />
    </AccountFrame>
  );
}

/**
 * The gap of 70 applies only between children that are drawn. With both features off, the links
 * are the only child and just the top margin of 38 sets them apart from the welcome block.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: 25 },
  sections: { gap: 70, marginTop: 38 },
  links: { borderBottomWidth: 1, borderColor: palette.separatorPrimary },
  link: { minHeight: 50, borderColor: palette.separatorPrimary },
});
