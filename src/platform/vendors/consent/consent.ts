/*
 * Records consent calls; starting does nothing, and the preference center is just an alert with a
 * fixed message.
 */
import { alert } from '@/platform/alert/alert';
import { recordingSdk } from '@/platform/vendors/recording';
import type { ConsentSdk } from './types';

export const consent = recordingSdk<ConsentSdk>('consent', {
  isAvailable: true,
  async startSDK() {},
  showPreferenceCenter: async () =>
    alert('Privacy Preferences', 'The sandbox shares no personal information.'),
});
