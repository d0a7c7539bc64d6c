/*
 * Shows a centred panel with a heading, a short explanation and a button that opens the orders tab
 * of the account. It takes no props and keeps no state, so the screen that places it has nothing
 * to supply.
 */
import { StyleSheet, View } from 'react-native';
import { CardButton } from '@/features/forYou/cardParts';
import { useOpenAccountTab } from '@/features/shell/useOpenAccountTab';
import { keys, string } from '@/foundation/i18n/i18n';
import { AccountTabId } from '@/foundation/navigation/AccountTabId';
import { BalancedText } from '@/platform/text/BalancedText';
import { joinLastWords } from '@/platform/text/joinLastWords';
import { LIGHT, lettering } from '@/screens/Wardrobe/wardrobeLook';

const texts = keys.wardrobe;

export function SomethingMissing() {
  // The hook has to run during the render. What it returns is kept for the press, which names the
  // tab.
  const openAccountTab = useOpenAccountTab();
  return (
    <View style={styles.panel}>
      <BalancedText role="heading" style={lettering.title}>
        {string(texts.isSomethingMissing)}
      </BalancedText>
      <BalancedText style={lettering.text}>{string(texts.notAllPurchasesAppear)}</BalancedText>
      <CardButton
        text={joinLastWords(string(texts.missingSomethingButtonText))}
        color={LIGHT}
        handleOnPress={() => openAccountTab(AccountTabId.Orders)}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: 8, paddingTop: 36, paddingBottom: 56 },
  button: { width: 231, minHeight: 52, marginTop: 16, paddingHorizontal: 0 },
});
