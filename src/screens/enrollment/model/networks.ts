import { fitsInPacket } from '../radio/model/packets';
import type { WifiCredentials } from './enrollmentRecords';

export const getProtectedNetworks = <Network extends { authMode?: string }>(networks?: readonly Network[] | null) =>
  (Array.isArray(networks) ? (networks as readonly Network[]) : []).filter(({ authMode }) => authMode !== 'open');

/** The icon for a signal strength in dBm. */
export function WifiSignalImage(strength?: number) {
  if (strength && strength > -52) return 'icon.cross.signal-high';
  return strength && strength >= -60 ? 'icon.cross.signal-mid' : 'icon.cross.signal-low';
}

export interface ListedNetwork {
  name: string;
  strength?: number;
}

/** Sorted by signal strength. Merges access points with the same name, and leaves out hidden networks. */
export const networkChoices = (networks: readonly ListedNetwork[]) =>
  [...networks]
    .sort((one, other) => (other.strength ?? -100) - (one.strength ?? -100))
    .filter(({ name }, index, all) => name && all.findIndex((first) => first.name === name) === index);

const PASSWORD_LENGTH = { min: 8, max: 63 };

/** Why these credentials are invalid; undefined if valid. They aren't trimmed, as spaces can be part of them. */
export function credentialsProblem({ wifiName, pwd }: WifiCredentials) {
  if (wifiName.trim() === '') return 'NO_NAME';
  if (pwd === '') return 'NO_PASSWORD';
  if (pwd.length < PASSWORD_LENGTH.min || pwd.length > PASSWORD_LENGTH.max) return 'PASSWORD_LENGTH';
  return fitsInPacket(wifiName, pwd) ? undefined : 'TOO_LONG';
}

/** Reads "WIFI:T:WPA;S:name;P:password;;", as routers and phones show it. A backslash escapes the next character. */
export function readWifiQrCode(text: string): WifiCredentials | undefined {
  if (!/^WIFI:/i.test(text)) return undefined;
  const fields = new Map(
    Array.from(text.slice('WIFI:'.length).matchAll(/(\w+):((?:\\.|[^\\;])*)(?:;|$)/g), ([, name = '', value = '']) => [
      name.toUpperCase(),
      value.replace(/^"(.*[^\\])"$/, '$1').replace(/\\(.)/g, '$1'),
    ]),
  );
  const wifiName = fields.get('S');
  return wifiName ? { wifiName, pwd: fields.get('P') ?? '' } : undefined;
}
