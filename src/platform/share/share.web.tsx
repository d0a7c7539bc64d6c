/*
 * Shows the text to be shared in a dialog at the bottom of the browser's window and offers to copy
 * it. The dialog answers `true` for Copy and `false` for Close, Escape or a press outside, and
 * copying starts only after that answer.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { copyText } from '@/platform/clipboard/copyText';
import { showDialog } from '@/platform/simulator/dialogs';
import { SheetHeader } from '@/platform/simulator/SheetHeader';
import { SystemDialog } from '@/platform/simulator/SystemDialog';
import { systemLook } from '@/platform/simulator/systemLook';
import { shareText } from './shareText';
import type { OpenShareSheet } from './types';

export const share: OpenShareSheet = async (content) => {
  const wantsCopy = await showDialog<boolean>((close) => (
    <SystemDialog label="Share" placement="bottom" onDismiss={() => close(false)}>
      <SheetHeader title={content.title ?? 'Share'} closeText="Close" onClose={() => close(false)} />
      <View style={styles.body}>
        <Text style={styles.preview}>{shareText(content)}</Text>
        <Pressable role="button" style={styles.action} onPress={() => close(true)}>
          <Text style={styles.actionText}>Copy</Text>
        </Pressable>
      </View>
    </SystemDialog>
  ));
  // Without Copy the result is `false`, as for a dismissed sheet. With a message and a link the
  // dialog shows both, but only the link is copied; the text is copied when there is no link.
  return wantsCopy && copyText(content.url ?? shareText(content));
};

const styles = StyleSheet.create({
  body: { padding: 16, gap: 16 },
  preview: { fontSize: 14, lineHeight: 19, color: systemLook.secondaryText },
  action: { padding: 14, borderRadius: 10, backgroundColor: systemLook.card },
  actionText: { fontSize: 17, color: systemLook.text },
});
