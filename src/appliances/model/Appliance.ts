import type { ApplianceGroup, ApplianceType } from './ApplianceType';
import type { Brand } from './Brand';
import type { ParameterName } from './ParameterName';

/** A current value of an appliance, in the format that all parts of the app use. */
export interface ShadowParameter {
  parNewVal: string;
  /** ISO 8601, UTC. */
  lastUpdate: string;
  /** When the phone received it, by its own clock, if that differs a lot from the time of `lastUpdate`. */
  receivedAt?: number;
  parOldVal?: string;
  /** Set optimistically by the app, with the phone's time: the appliance's next value always replaces it. */
  isGuess?: true;
}

export type ShadowParameters = { [Name in ParameterName]?: ShadowParameter };

/** Attributes and parameters are sent as lists of these, and are converted to records by name. */
export interface NamedValue {
  parName: string;
  parValue: string;
}

export const ApplianceConnectionState = { CONNECTED: 'CONNECTED', DISCONNECTED: 'DISCONNECTED' } as const;
export type ApplianceConnectionState = keyof typeof ApplianceConnectionState;

/** The stored event when an appliance's connection changes. */
export const EventType = { DISCONNECTED: ApplianceConnectionState.DISCONNECTED } as const;

/** An air conditioner stands in one room, or is part of a commercial installation. */
export const ACInstallationType = { CAC: 'CAC', RAC: 'RAC' } as const;
export type ACInstallationType = keyof typeof ACInstallationType;

export interface LastActivity {
  programName?: string;
  activityStarted?: string;
  /** Undefined while the program runs. */
  activityEnded?: string;
  parameters?: Record<string, string>;
  attributes?: { prStr?: string };
}

/** One enrolled appliance. Its MAC address is its id; all other fields may be missing. */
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
  /** An empty string, "none", "nfc" and false mean that there is no remote connection. */
  connectivity?: string | false;
  /** `at` is the time of the broker's last message about it. */
  connectionStatus?: { category?: ApplianceConnectionState; at?: number };
  lastShadow?: { parameters?: ShadowParameters };
  lastActivity?: LastActivity;
  enrollmentDate?: string;
  /** "user#" and the owner's identity id. */
  PK?: string;
  SK?: string;
  id?: string;
  /** The unit of a laundry centre that is currently shown. */
  unitName?: 'WM' | 'TD';
  unitConfiguration?: string;
  applianceInstallationType?: ACInstallationType;
  /** Where it stands. A cloud may return it as it was sent, with the appliance's registration. */
  coords?: { lat: number; lng: number } | { latitude: number; longitude: number };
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

/**
 * An appliance without a connection, for which the app only shows contents: it's neither on nor off, and never offline.
 */
export const isContentsOnly = ({ connectivity }: Pick<Appliance, 'connectivity'>) =>
  connectivity === false || connectivity === '' || connectivity === 'none' || connectivity === 'nfc';

/**
 * The same for a freezer or a wine cellar, whose record may also lack its connectivity then. One that has ever
 * reported a value has a connection, though it may be offline.
 */
export const isCoolingUnconnected = (appliance: Pick<Appliance, 'connectivity' | 'connectionStatus' | 'lastShadow'>) =>
  isContentsOnly(appliance) ||
  (appliance.connectivity == null &&
    appliance.connectionStatus?.category !== 'CONNECTED' &&
    Object.keys(appliance.lastShadow?.parameters ?? {}).length === 0);

/** It's only connected to the phone, so the cloud doesn't know it. */
export const isPairedWithPhone = ({ connectivity }: Pick<Appliance, 'connectivity'>) => connectivity === 'ble';
