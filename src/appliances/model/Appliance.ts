import type { ApplianceGroup, ApplianceType } from './ApplianceType';
import type { Brand } from './Brand';
import type { ParameterName } from './ParameterName';

/** A current value of an appliance, as every part of the system passes it on. */
export interface ShadowParameter {
  parNewVal: string;
  /** ISO 8601, UTC. */
  lastUpdate: string;
  parOldVal?: string;
  /** Written by the app, by the phone's clock: whatever the appliance says next counts more. */
  isGuess?: true;
}

export type ShadowParameters = { [Name in ParameterName]?: ShadowParameter };

/** Attributes and parameters travel as lists of these, and are flattened into maps by name. */
export interface NamedValue {
  parName: string;
  parValue: string;
}

export const ApplianceConnectionState = { CONNECTED: 'CONNECTED', DISCONNECTED: 'DISCONNECTED' } as const;
export type ApplianceConnectionState = keyof typeof ApplianceConnectionState;

/** What is remembered of an appliance's connection when it changes. */
export const EventType = { DISCONNECTED: ApplianceConnectionState.DISCONNECTED } as const;

/** An air conditioner stands in one room, or is part of a commercial installation. */
export const ACInstallationType = { CAC: 'CAC', RAC: 'RAC' } as const;
export type ACInstallationType = keyof typeof ACInstallationType;

export interface LastActivity {
  programName?: string;
  activityStarted?: string;
  /** Absent while the program runs. */
  activityEnded?: string;
  parameters?: Record<string, string>;
  attributes?: { prStr?: string };
}

/** One enrolled appliance. Its MAC address is its identity; any other field may be missing. */
export interface Appliance {
  macAddress: string;
  applianceTypeName: ApplianceType | typeof ApplianceGroup.AC_GROUP;
  brand?: Brand;
  series?: string;
  seriesVersion?: string;
  modelName?: string;
  serialNumber?: string;
  code?: string;
  /** What its owner calls it. Shown as plain text. */
  nickName?: string;
  option?: string;
  /** Empty, "none", "nfc" and false stand for an appliance without remote connection. */
  connectivity?: string | false;
  connectionStatus?: { category?: ApplianceConnectionState };
  lastShadow?: { parameters?: ShadowParameters };
  lastActivity?: LastActivity;
  enrollmentDate?: string;
  /** "user#" and the owner's identity id. */
  PK?: string;
  SK?: string;
  id?: string;
  /** Which unit of a laundry centre its owner is looking at. */
  unitName?: 'WM' | 'TD';
  unitConfiguration?: string;
  applianceInstallationType?: ACInstallationType;
  /** Where it stands. */
  coords?: { lat: number; lng: number };
  purchaseDate?: string;
  /** Years beyond those that the law gives. */
  extendedWarranty?: number;
  /** What the photo of its receipt is called. */
  receiptPhotoFilename?: string;
  receiptPhotoUrl?: string;
  dvTransitionStatus?: string;
  dontAskOpenDoorDW?: boolean;
  eepromName?: string;
  /** When a refrigerator was checked last; ISO 8601. */
  lastCheckUp?: string;
  attributes?: Record<string, unknown>;
}

/** An appliance that only shows contents: it has no on or off, and is never offline. */
export const isContentsOnly = ({ connectivity }: Pick<Appliance, 'connectivity'>) =>
  connectivity === false || connectivity === '' || connectivity === 'none' || connectivity === 'nfc';

/** It talks to the phone only, and the cloud knows nothing of it. */
export const isPairedWithPhone = ({ connectivity }: Pick<Appliance, 'connectivity'>) => connectivity === 'ble';
