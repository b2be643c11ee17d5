/*
 * Describes any browser alike, apart from an id drawn anew whenever the page loads.
 */
import type { Device } from './types';

export const device: Device = {
  uniqueId: crypto.randomUUID(),
  modelName: 'browser',
  deviceId: 'browser',
  osVersion: '',
};
