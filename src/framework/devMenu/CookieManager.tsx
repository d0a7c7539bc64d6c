/*
 * Developer rows for looking at and emptying what the app keeps on the device. Viewing puts a list
 * into the `data` state, which opens one shared modal; clearing answers with an alert. Failures of
 * the cookie actions and of clearing the plain store are alerted, while the other actions only
 * record theirs.
 */
import { useState } from 'react';
import { alert } from '@/platform/alert/alert';
import { os } from '@/platform/device/device';
import { recordFailure } from '@/platform/failures/recordFailure';
import { cookieStore } from '@/platform/http/cookieStore';
import { Modal } from '@/platform/modal/Modal';
import { serviceName } from '@/platform/secureStorage/serviceName';
import type { SecureStorageOptions } from '@/platform/secureStorage/types';
import { clearPlainStore, clearSecureItems, listSecureItems, readPlainStore } from './deviceStores';
import { MASK } from './maskSecrets';
import { BarButton, JsonText, Page, TouchableRow } from './parts';

/**
 * Takes the action's name first and returns the rejection handler. Something thrown that is not an
 * Error is printed as it is.
 */
const reportFailure = (action: string) => (error: unknown) =>
  alert(`${action} failed. Error: ${error instanceof Error ? error.message : error}`);

const clearCookies = () =>
  cookieStore.clearAll().then(() => alert('Cookie cleared.'), reportFailure('Cookie clear'));

const clearAsyncStorage = () =>
  clearPlainStore().then(() => alert('AsyncStorage cleared.'), reportFailure('AsyncStorage clear'));

/** Shows and clears the cookies, the plain store and the secure store. */
export function CookieManager({ sInfoOptions }: { sInfoOptions?: SecureStorageOptions }) {
  // Undefined means closed. An empty list still opens the modal, so an empty store can be told
  // from a press that did nothing.
  const [data, setData] = useState<unknown[]>();
  const closeWindow = () => setData(undefined);

  const viewCookies = () => {
    // On other systems the row only explains itself and the cookie store is not asked.
    if (os !== 'ios') return alert('View Cookie is iOS only.');
    // A session cookie signs its holder in.
    cookieStore
      .getAll()
      .then((cookies) => setData(cookies.map((cookie) => ({ ...cookie, value: MASK }))))
      .catch(reportFailure('Cookie View'));
  };

  // The alert lists the names that were removed, so pressing the row a second time reports that
  // nothing was left.
  const clearSensitiveInfo = () =>
    clearSecureItems(sInfoOptions).then(
      (names) => alert(names.length > 0 ? `Cleared: ${names.join(',')}` : 'Nothing to be cleared.'),
      recordFailure,
    );

  // Only the names of the items are listed. The mask stands in the value's place, so no secret
  // reaches the screen.
  const viewSensitiveInfo = () =>
    listSecureItems(sInfoOptions).then(
      (names) => setData(names.map((key) => ({ key, service: serviceName(sInfoOptions), value: MASK }))),
      recordFailure,
    );

  return (
    <>
      <TouchableRow onPress={clearCookies}>Cookies - Clear</TouchableRow>
      <TouchableRow onPress={viewCookies}>Cookies - View (iOS only)</TouchableRow>
      <TouchableRow onPress={clearAsyncStorage}>AsyncStorage - Clear</TouchableRow>
      <TouchableRow onPress={() => readPlainStore().then(setData, recordFailure)}>
        AsyncStorage - View
      </TouchableRow>
      <TouchableRow onPress={clearSensitiveInfo}>Sensitive Info - Clear</TouchableRow>
      <TouchableRow onPress={viewSensitiveInfo}>Sensitive Info - View</TouchableRow>

      <Modal visible={data !== undefined} aria-label="Stored data" onRequestClose={closeWindow}>
        <Page buttons={<BarButton onPress={closeWindow}>OK</BarButton>}>
          <JsonText value={data} />
        </Page>
      </Modal>
    </>
  );
}
