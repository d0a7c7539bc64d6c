/*
 * Supplies the gift card pieces of the amount page: the tabs that choose the type of card and the
 * links to the balance check and the terms. The tabs hold no state; they draw the kind they are
 * given and report a press to the parent. The links get the navigator from its hook and spread a
 * destination into its open call, so the page places them without passing props.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { InlineLink } from '@/components/TextLink/InlineLink';
import { TextLink } from '@/components/TextLink/TextLink';
import type { Destination } from '@/foundation/destinations/destination';
import { toGiftCardBalance } from '@/foundation/destinations/product';
import { toStorefrontPage } from '@/foundation/destinations/web';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { useNavigator } from '@/framework/navigator/useNavigator';
import type { GiftCartEnum } from './amountRules';

const texts = keys.giftCard;
const TERMS_PATH = '/support?a=Gift-Services---id--qT5u_G64SkKEB-GLLyq94A';

/**
 * The const assertion keeps each kind a literal, which lets it be passed to onSelect without a
 * cast. The titles are looked up once, when the module loads.
 */
const TABS = [
  { kind: 'virtual', title: string(texts.eCard) },
  { kind: 'traditional', title: string(texts.traditionalCard).trim() },
] as const;

export function GiftCardTabs({
  active,
  onSelect,
}: {
  active: GiftCartEnum;
  /**
   * Called for a press on the active tab as well, so the handler has to cope with the kind it
   * already has.
   */
  onSelect: (kind: GiftCartEnum) => void;
}) {
  // The radio roles and aria-checked tell a screen reader that one of the tabs is chosen, which
  // sighted users see from the fill.
  return (
    <View role="radiogroup" style={styles.tabs}>
      {TABS.map(({ kind, title }) => (
        <Pressable
          key={kind}
          role="radio"
          aria-checked={kind === active}
          onPress={() => onSelect(kind)}
          style={[styles.tab, kind === active && styles.activeTab]}
        >
          <Text style={[styles.tabTitle, kind === active && styles.activeTabTitle]}>{title}</Text>
        </Pressable>
      ))}
    </View>
  );
}

/**
 * The link is nested in the text, so both wrap as one paragraph, and the space after the text
 * keeps them apart. A destination is a list of arguments, hence the spread.
 */
function LineWithLink({ text, link, to }: { text: string; link: string; to: Destination }) {
  const navigator = useNavigator();
  return (
    <Text style={styles.line}>
      {`${text} `}
      <InlineLink onPress={() => navigator.open(...to)} style={styles.link}>
        {link}
      </InlineLink>
    </Text>
  );
}

/**
 * Shares its destination with BalanceLink; the page shows this one under the title and the other
 * below the accordion.
 */
export const BalanceLine = () => (
  <LineWithLink text={string(texts.already)} link={string(texts.checkBalance)} to={toGiftCardBalance()} />
);

/**
 * The title travels with the path as an option of the destination.
 */
export const TermsLine = () => (
  <LineWithLink
    text={string(texts.cardInfo)}
    link={string(texts.terms)}
    to={toStorefrontPage(TERMS_PATH, { title: string(texts.termsWebviewTitle) })}
  />
);

/**
 * Stands alone as a TextLink, without a sentence around it, so it does not go through
 * LineWithLink.
 */
export function BalanceLink() {
  const navigator = useNavigator();
  return (
    <TextLink
      text={string(texts.checkCardBalance)}
      onPress={() => void navigator.open(...toGiftCardBalance())}
      style={styles.balance}
    />
  );
}

const styles = StyleSheet.create({
  tabs: {
    flexDirection: 'row',
    marginHorizontal: 20,
    marginBottom: 20,
    borderWidth: 1,
    borderColor: palette.bordersPrimary,
  },
  tab: { flex: 1, minHeight: 46, alignItems: 'center', justifyContent: 'center', padding: 6 },
  activeTab: { backgroundColor: palette.buttonPrimary },
  tabTitle: fontStyle('small', { fontSize: textSize.label, lineHeight: 16, textAlign: 'center' }),
  activeTabTitle: { color: palette.textButtonLabelPrimary },
  line: fontStyle('small', {
    marginTop: 8,
    fontSize: textSize.label,
    lineHeight: 18,
    color: palette.textSecondary,
  }),
  link: { color: palette.textPrimary },
  balance: { alignSelf: 'center', marginTop: 28 },
});
