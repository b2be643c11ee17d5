import { createHash } from 'node:crypto';
import type { Model } from '@/appliances/catalogue/Model';
import { enrollmentAccessPoint, updateAccessPoint } from '@/screens/enrollment/radio/model/accessPoints';
import { advertisedName, macSuffixOf } from '@/screens/enrollment/radio/model/bleProtocol';
import type { FirmwareLog } from '@/screens/enrollment/radio/model/FirmwareLog';
import { fwErrorCodes, FwErrors } from '@/screens/enrollment/radio/model/FwErrors';
import type { Clock } from '../appliances/Clock';
import type { Dialect } from '../dialect/Dialect';
import { radioSuffix, shortLog, wholeName } from '../dialect/radioTraits';
import type { Homes } from '../homes/Homes';
import type { Router } from './routers';

export const FIRMWARE_LABEL = 'kuv-iot';
const JOIN_MINUTES = 2 / 60;
const INSTALL_MINUTES = 5 / 60;
const WEAKEST_LEVEL = -85;
const BAND_LIMIT_MHZ = 4000;

/**
 * Faults that can be simulated. With the name of a firmware error, every attempt to join a network ends in that error.
 */
export const faults = [
  'hidden',
  'noBluetooth',
  'refusesLink',
  'dropsLink',
  'mute',
  'noAccessPoint',
  'leavesAtOnce',
  'neverArrives',
  'failsUpdate',
  'badCertificate',
  ...Object.values(FwErrors),
] as const;
export type Fault = (typeof faults)[number];

export interface Plate {
  model: Model;
  serialNumber: string;
  macAddress: string;
  fwVersion: string;
}

interface Surroundings {
  clock: Clock;
  homes: Homes;
  routers: readonly Router[];
  dialect: Dialect;
  /** Called when the appliance has connected to the cloud. */
  arrived(appliance: NearbyAppliance): void;
}

/** The firmware of an appliance that can be set up. Bluetooth and the access point both use it. */
export class NearbyAppliance implements Plate {
  readonly model: Model;
  readonly serialNumber: string;
  readonly macAddress: string;
  readonly fwLabel = FIRMWARE_LABEL;
  fwVersion: string;
  fault: Fault | null = null;
  /** Whether it was in a home before. */
  isUsed = false;
  /** True from the start of pairing mode until the appliance is in a home and online. */
  isAwake = true;
  /** The network that it was last configured with. */
  ssid?: string;
  wifiState: FirmwareLog['debugInfo']['wifiState'] = 'idle';
  update: 'NONE' | 'WAITING' | 'INSTALLING' | 'SUCCESS' | 'ERROR' = 'NONE';
  private error?: FwErrors;
  private stopJoining?: () => void;
  private readonly around: Surroundings;

  constructor({ model, serialNumber, macAddress, fwVersion }: Plate, around: Surroundings) {
    this.model = model;
    this.serialNumber = serialNumber;
    this.macAddress = macAddress;
    this.fwVersion = fwVersion;
    this.around = around;
  }

  get type() {
    return this.model.record.applianceTypeName;
  }

  /** Whether it advertises by Bluetooth and has its access point open. That's also so after its removal from a home. */
  get isPairing() {
    return this.isAwake || !this.around.homes.find(this.macAddress);
  }

  get isOnline() {
    return this.wifiState === 'joined' && this.fault !== 'neverArrives';
  }

  /** Whether its radios only do what has been promised. */
  get isStrange() {
    return this.around.dialect.isOn;
  }

  get bluetoothName() {
    return (this.isStrange ? wholeName : advertisedName)(this.type, this.macAddress);
  }

  /** The names of its open access points. */
  get accessPoints(): string[] {
    const hasLeft = this.fault === 'leavesAtOnce' && !!this.ssid;
    if (!this.isPairing || hasLeft || this.fault === 'hidden' || this.fault === 'noAccessPoint') return [];
    const names = this.update === 'NONE' ? [enrollmentAccessPoint] : [enrollmentAccessPoint, updateAccessPoint];
    const suffix = this.isStrange ? radioSuffix(this.macAddress, 'wifi') : macSuffixOf(this.macAddress);
    return names.map((nameOf) => nameOf(this.type, suffix));
  }

  /** The log as a phone gets it. */
  get toldLog() {
    return this.isStrange ? shortLog(this.log) : this.log;
  }

  get log(): FirmwareLog {
    const { macAddress, serialNumber, fwVersion, fwLabel, wifiState, error } = this;
    const apScan = this.heard.map(({ ssid, password, level }) => ({
      ssid,
      rssi: level,
      authMode: password ? 'wpa2' : 'open',
    }));
    const debugInfo = { apScan, wifiState, errorCode: error && fwErrorCodes[error] };
    return { macAddress, serialNumber, applianceTypeName: this.type, fwVersion, fwLabel, debugInfo };
  }

  /** Starts pairing mode, in which it forgets its network. */
  beginPairing() {
    this.stopJoining?.();
    Object.assign(this, { isAwake: true, ssid: undefined, wifiState: 'idle', error: undefined, update: 'NONE' });
  }

  /** Connects to the network in the credential text. Returns false if there is none in it. */
  configure(text: string): boolean {
    const values = new URLSearchParams(text);
    const [ssid, password] = [values.get('SSID'), values.get('PASSWORD')];
    if (values.get('NTW_MODE') !== '3' || !ssid || password === null) return false;
    this.stopJoining?.();
    Object.assign(this, { ssid, wifiState: 'joining', error: undefined });
    this.stopJoining = this.around.clock.after(JOIN_MINUTES, () => {
      this.error = this.obstacleTo(ssid, password);
      this.wifiState = this.error ? 'failed' : 'joined';
      if (this.isOnline) this.around.arrived(this);
    });
    return true;
  }

  /** Returns false if the file doesn't match its checksum. */
  install(file: Buffer, md5: string | null, version: string | null): boolean {
    if (!version || createHash('md5').update(file).digest('hex') !== md5?.toLowerCase()) {
      this.update = 'ERROR';
      return false;
    }
    this.update = 'INSTALLING';
    this.around.clock.after(INSTALL_MINUTES, () => {
      this.update = this.fault === 'failsUpdate' ? 'ERROR' : 'SUCCESS';
      if (this.update === 'SUCCESS') this.fwVersion = version;
    });
    return true;
  }

  private get heard() {
    return this.around.routers.filter(({ frequency }) => frequency < BAND_LIMIT_MHZ);
  }

  private obstacleTo(ssid: string, password: string): FwErrors | undefined {
    const router = this.heard.find((each) => each.ssid === ssid);
    if (!router) return FwErrors.SSID_NOT_FOUND;
    if (router.password !== password) return FwErrors.WRONG_PWD_WIFI;
    if (router.level < WEAKEST_LEVEL) return FwErrors.RSSI_TRESHOLD;
    return Object.values(FwErrors).find((error) => error === this.fault);
  }
}
