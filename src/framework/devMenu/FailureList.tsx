import { StyleSheet, Text, View } from 'react-native';
import { recentFailures } from '@/platform/failures/recordFailure';

const STACK_LINES = 4;

/** The error and its causes, down to where the first of them was thrown. */
function describe(error: unknown): string {
  if (!(error instanceof Error)) return String(error);
  if (error.cause !== undefined) return `${error}\nCaused by ${describe(error.cause)}`;
  return error.stack?.split('\n').slice(0, STACK_LINES).join('\n') ?? String(error);
}

/** What went wrong since the app started, with the newest first. */
export function FailureList() {
  const failures = recentFailures();
  if (failures.length === 0) return <Text style={[styles.failure, styles.text]}>Nothing has failed.</Text>;

  return failures.map(({ id, time, error }) => (
    <View key={id} style={styles.failure}>
      <Text style={styles.time}>{time.toLocaleTimeString()}</Text>
      <Text selectable style={styles.text}>
        {describe(error)}
      </Text>
    </View>
  ));
}

const styles = StyleSheet.create({
  failure: { padding: 10, borderBottomWidth: 1, borderBottomColor: '#eee' },
  time: { fontSize: 12, fontWeight: 'bold', color: '#333' },
  text: { fontSize: 12, color: '#333' },
});
