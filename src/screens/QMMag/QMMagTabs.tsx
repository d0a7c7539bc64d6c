/*
 * Draws one tab for each entry of SCENE_KEYS in a row that scrolls sideways. It holds no state:
 * the parent says which scene is current, and a press hands the scene back through onSelect.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontFamilyDisplay } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { SCENE_KEYS, type SceneKey } from './magazineLayout';

/**
 * Pressing the current tab calls onSelect too.
 */
export function QMMagTabs({ current, onSelect }: { current: SceneKey; onSelect: (scene: SceneKey) => void }) {
  // The label's key is built from the scene, as 'sport' reads sportTab, so a new scene needs a
  // matching text.
  return (
    <ScrollView
      role="tablist"
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
      contentContainerStyle={styles.tabs}
    >
      {SCENE_KEYS.map((scene) => (
        <Pressable
          key={scene}
          role="tab"
          aria-selected={scene === current}
          onPress={() => onSelect(scene)}
          style={styles.tab}
        >
          <View style={[styles.underline, scene === current && styles.current]}>
            <Text style={styles.title}>{string(keys.qmMag[`${scene}Tab`])}</Text>
          </View>
        </Pressable>
      ))}
    </ScrollView>
  );
}

/**
 * The underline is there on every tab, transparent until chosen, so that choosing one doesn't
 * shift the text. The content grows to the bar's width, which lets space-evenly spread the tabs
 * when they all fit.
 */
const styles = StyleSheet.create({
  bar: { flexGrow: 0, flexShrink: 0, backgroundColor: palette.systemBackgroundPrimary },
  tabs: { minHeight: 55, flexGrow: 1, justifyContent: 'space-evenly' },
  tab: { justifyContent: 'center', paddingHorizontal: 6 },
  underline: { paddingBottom: 2, borderBottomWidth: 2, borderBottomColor: 'transparent' },
  current: { borderBottomColor: palette.textPrimary },
  title: {
    fontFamily: fontFamilyDisplay,
    fontSize: textSize.base,
    lineHeight: 20,
    color: palette.textPrimary,
  },
});
