/*
 * Describes a simulated phone in the browser, chosen by the launch options' system, with a bundle
 * id made from their brand.
 */
import Constants from 'expo-constants';
import { randomUUID } from '@/platform/random/random';
import { launchOptions, scopedKey } from '@/platform/simulator/launchOptions';
import { simulatedPhones } from './simulatedPhones';
import type { Device, OS } from './types';

export const os: OS = launchOptions.os;

const { osVersion, apiLevel, model, userAgent } = simulatedPhones[os];
const UNIQUE_ID = scopedKey('device:id');

export const device: Device = {
  osVersion,
  apiLevel,
  model,
  bundleId: `sandbox.${launchOptions.brand}`,
  appVersion: Constants.expoConfig?.version ?? '',
  buildNumber: '1',
  // The first call makes an id and stores it; later calls find it there, also after a reload.
  async getUniqueId() {
    const id = localStorage.getItem(UNIQUE_ID) ?? randomUUID();
    localStorage.setItem(UNIQUE_ID, id);
    return id;
  },
  getUserAgent: async () => userAgent,
};
