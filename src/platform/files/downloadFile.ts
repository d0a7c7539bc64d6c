import { noop } from 'es-toolkit/function/noop';
import { Directory, File, Paths } from 'expo-file-system';
import { os } from '@/platform/device/device';
import type { DownloadFile } from './types';

const ANDROID_DOWNLOADS = 'file:///sdcard/Download';
const GRANT_READ_PERMISSION = 1;

/** Each package is loaded when a file is opened, as it has a native side for one system only, and Expo Go lacks one. */
async function view(file: File) {
  if (os === 'ios') {
    const { viewDocument } = await import('@react-native-documents/viewer');
    await viewDocument({ uri: file.uri });
  } else {
    const { startActivityAsync } = await import('expo-intent-launcher');
    await startActivityAsync('android.intent.action.VIEW', {
      data: file.contentUri,
      type: file.type,
      flags: GRANT_READ_PERMISSION,
    });
  }
}

export const downloadFile: DownloadFile = async ({ url, fileName, headers, signal }) => {
  // iOS shows the app's documents in its Files app.
  const target = new File(os === 'ios' ? Paths.document : Paths.cache, fileName);
  const file = await File.downloadFileAsync(url, target, { headers, signal, idempotent: true });
  // Before Android 11, this takes a permission that the shopper may have refused. The file can be viewed without it.
  if (os === 'android') await file.copy(new Directory(ANDROID_DOWNLOADS), { overwrite: true }).catch(noop);
  return { size: file.size, open: () => view(file) };
};
