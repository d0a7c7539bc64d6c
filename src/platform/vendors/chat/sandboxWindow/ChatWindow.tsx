/*
 * Draws the chat modal over the shared conversation. Lines come from that store and redraw the
 * window when it changes, while the unsent draft is local state and is lost when the window
 * closes. Sending adds a shopper line to the store, which comes back through the subscription as a
 * new bubble.
 */
import { noop } from 'es-toolkit/function/noop';
import { useRef, useState, useSyncExternalStore } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';
import { KeyboardFrame } from '@/platform/keyboard/KeyboardFrame';
import { Navigation } from '@/platform/navigation/Navigation';
import { SafeAreaView } from '@/platform/safeArea/safeArea';
import { systemLook } from '@/platform/simulator/systemLook';
import { conversation } from './conversation';

const Action = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable role="button" onPress={onPress} style={styles.action}>
    <Text style={styles.actionText}>{label}</Text>
  </Pressable>
);

/** Stands where the chat SDK would show its own window. */
export function ChatWindow({ componentId, title }: { componentId: string; title?: string }) {
  // The snapshot function must return the same array until something changes. It does, because the
  // conversation replaces its array on each add or clear; pushing into the old one would go
  // unnoticed here.
  const lines = useSyncExternalStore(conversation.subscribe, conversation.lines);
  const [draft, setDraft] = useState('');
  const list = useRef<ScrollView>(null);

  // Shared by the keyboard's send key and the Send button. A draft of "  hi " is sent as "hi",
  // while one of spaces alone adds no line but is still cleared.
  function send() {
    if (draft.trim()) conversation.add('shopper', draft.trim());
    setDraft('');
  }

  return (
    <KeyboardFrame style={styles.window}>
      <SafeAreaView style={styles.window}>
        <View style={styles.bar}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <Action label="Close" onPress={() => void Navigation.dismissModal(componentId).catch(noop)} />
        </View>
        <ScrollView
          ref={list}
          accessibilityLiveRegion="polite"
          style={styles.list}
          contentContainerStyle={styles.lines}
          onContentSizeChange={() => list.current?.scrollToEnd()}
        >
          {lines.map(({ id, author, text }) => (
            <View key={id} style={[styles.bubble, styles[author]]}>
              <Text style={[styles.text, author === 'shopper' && styles.ownText]}>{text}</Text>
            </View>
          ))}
        </ScrollView>
        <View style={styles.bar}>
          <TextInput
            aria-label="Message"
            placeholder="Message"
            placeholderTextColor={systemLook.secondaryText}
            returnKeyType="send"
            value={draft}
            onChangeText={setDraft}
            onSubmitEditing={send}
            style={styles.input}
          />
          <Action label="Send" onPress={send} />
        </View>
      </SafeAreaView>
    </KeyboardFrame>
  );
}

/**
 * The `agent` and `shopper` keys must match the authors of a chat line, because each bubble looks
 * up its style by author. They set the side and the colour.
 */
const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: systemLook.card },
  bar: { height: 56, flexDirection: 'row', alignItems: 'center', paddingLeft: 16 },
  title: { flex: 1, fontSize: 17, fontWeight: '600', color: systemLook.text },
  action: { alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: 16 },
  actionText: { fontSize: 16, color: systemLook.accent },
  list: { backgroundColor: systemLook.surface },
  lines: { gap: 10, padding: 16 },
  bubble: { maxWidth: '80%', paddingHorizontal: 14, paddingVertical: 10, borderRadius: 18 },
  agent: { alignSelf: 'flex-start', backgroundColor: systemLook.card },
  shopper: { alignSelf: 'flex-end', backgroundColor: systemLook.accent },
  text: { fontSize: 16, lineHeight: 21, color: systemLook.text },
  ownText: { color: systemLook.card },
  input: {
    flex: 1,
    minWidth: 0,
    height: 40,
    paddingHorizontal: 14,
    borderRadius: 20,
    fontSize: 16,
    color: systemLook.text,
    backgroundColor: systemLook.surface,
  },
});
