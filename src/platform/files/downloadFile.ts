import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import type { DownloadFile } from './types';

// Android keeps apps out of its shared download folder, so both phones use the app's own documents.
export const downloadFile: DownloadFile = async ({ url, fileName, headers, signal }) => {
  const target = new File(Paths.document, fileName);
  const file = await File.downloadFileAsync(url, target, { headers, signal, idempotent: true });
  return { size: file.size, open: () => shareAsync(file.uri) };
};
