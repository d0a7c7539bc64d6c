/*
 * Draws the top bar of a sheet, with a title on one line and a close button that only calls
 * `onClose`, so taking the sheet away is up to the caller.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { systemLook } from './systemLook';

interface Props {
  title: string;
  closeText: string;
  onClose(): void;
}

export function SheetHeader({ title, closeText, onClose }: Props) {
  return (
    <View style={styles.header}>
      <Text role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <Pressable role="button" style={styles.close} onPress={onClose}>
        <Text style={styles.closeText}>{closeText}</Text>
      </Pressable>
    </View>
  );
}

/**
 * The button lies over the bar instead of beside the title, which keeps the title centred whatever
 * the button's width. The equal side margins leave room for it.
 */
const styles = StyleSheet.create({
  header: { height: 56, justifyContent: 'center', borderBottomWidth: 1, borderColor: systemLook.separator },
  title: {
    marginHorizontal: 88,
    textAlign: 'center',
    fontSize: 17,
    fontWeight: '600',
    color: systemLook.text,
  },
  close: { position: 'absolute', left: 0, padding: 16 },
  closeText: { fontSize: 17, color: systemLook.accent },
});
