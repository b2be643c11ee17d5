import type { BleDevice } from './ScannedDevice';

export interface ServiceRecord {
  id: string;
  uuid: string;
}

export interface CharacteristicRecord {
  id: string;
  uuid: string;
  /** Base64; in an appliance's whole answer, text. */
  value?: string;
}

export type AnswerPair = [CharacteristicRecord, CharacteristicRecord];

export interface ConnectionEvent {
  connectionInfo: { device: BleDevice; connected: boolean };
}
