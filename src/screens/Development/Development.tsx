import { uniq } from 'es-toolkit/array/uniq';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button/Button';
import { logError } from '@/foundation/errors/logError';
import { textSize } from '@/foundation/theme/textSize';
import { useApp } from '@/framework/app/useApp';
import { env } from '@/framework/env/env';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { extractRoutes } from './extractRoutes';

/** A button for every screen that can be opened without a parameter. */
export function Development() {
  const app = useApp();
  const [paths] = useState(() => uniq(extractRoutes(app?.routes)));

  // The system is asked whether it can open the address, and it knows none without a scheme.
  const open = (path: string) => app?.openUrl(`${env.app.urlScheme}:/${path}`).catch(logError);

  return (
    <ScrollView contentContainerStyle={styles.list}>
      {paths.map((path) => (
        <Button key={path} title={`Go to ${path}`} titleStyle={styles.title} onPress={() => open(path)} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { gap: 20, paddingVertical: 20, paddingHorizontal: 10 },
  title: { fontSize: textSize.body, textTransform: 'none' },
});
