import Constants from 'expo-constants';
import { settings } from '../settings';
import { storage } from '../storage';
import type { Device } from './types';

const gibibytes = (globalThis.navigator as { deviceMemory?: number } | undefined)?.deviceMemory;

export const device: Device = {
  version: Constants.expoConfig?.version ?? '1.0.0',
  buildNumber: '1',
  bundleId: settings.bundleId,
  os: 'web',
  osVersion: '1',
  systemName: 'Web',
  manufacturer: '',
  model: 'Browser',
  totalMemory: gibibytes && gibibytes * 2 ** 30,
};

let id: Promise<string> | undefined;

export function getDeviceId() {
  id ??= storedId();
  return id;
}

async function storedId() {
  const stored = await storage.get('device-id');
  if (stored) return stored;
  // Not randomUUID: a page opened over the local network without https has none.
  const bytes = crypto.getRandomValues(new Uint8Array(16));
  const fresh = [...bytes].map((byte) => byte.toString(16).padStart(2, '0')).join('');
  await storage.set('device-id', fresh);
  return fresh;
}

export const hasGoogleServices = async () => false;
