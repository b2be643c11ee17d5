import type { Firmware } from '@/services/model/updateFirmwareEndpoints';
import type { FirmwareInfo } from './firmwareRecords';

const VERSION = /^v?(\d+)(?:\.(\d+))?(?:\.(\d+))?(?:-([\w.-]+))?(?:\+[\w.-]+)?$/;

const isNumeric = (name: string) => /^\d+$/.test(name);

/** Compares identifiers: a missing one is the lowest, then numbers, then words. */
function compareNames(one: string | undefined, other: string | undefined) {
  if (one === other) return 0;
  if (one === undefined || other === undefined) return one === undefined ? -1 : 1;
  if (isNumeric(one) && isNumeric(other)) return Number(one) - Number(other);
  if (isNumeric(one) !== isNumeric(other)) return isNumeric(one) ? -1 : 1;
  return one < other ? -1 : 1;
}

function comparePreReleases(one: string | undefined, other: string | undefined) {
  if (!one || !other) return Number(!one) - Number(!other);
  const [ones, others] = [one.split('.'), other.split('.')];
  const places = Array.from({ length: Math.max(ones.length, others.length) }, (_, place) => place);
  return places.map((place) => compareNames(ones[place], others[place])).find(Boolean) ?? 0;
}

/** Compares semantic versions. False for invalid versions, so that no firmware is replaced on a guess. */
export function precedes(version: string, other: string): boolean {
  const [one, two] = [VERSION.exec(version.trim()), VERSION.exec(other.trim())];
  if (!one || !two) return false;
  const difference = [1, 2, 3].map((place) => Number(one[place] ?? 0) - Number(two[place] ?? 0)).find(Boolean);
  return (difference ?? comparePreReleases(one[4], two[4])) < 0;
}

export const firmwareInfoOf = ({ category, md5, version, name }: Firmware, installed: string): FirmwareInfo => ({
  fwLibrary: category === 'iot' ? 'ESP32' : undefined,
  fwMd5: md5,
  initialFwVersion: version,
  fwLabel: name,
  availableUpdate: precedes(installed, version),
});
