/*
 * Turns a hob model's attributes into lists with one entry per zone. A missing or malformed
 * configuration counts as having no zones, so "skeuMap" falls back on its own attribute, and
 * sensor, probe and power levels give null.
 */
import { mapApplianceAttributes } from '@/appliances/model/ApplianceCommands';

type ZoneKey = 'type' | 'sensor' | 'probe' | 'powerLevels' | 'skeuMap';
type ZoneEntry = Partial<Record<ZoneKey, string | number>>;

export function parseZoneConfigData(text: string | undefined): Record<string, ZoneEntry | null> | null {
  try {
    const parsed: unknown = JSON.parse(text ?? '');
    return typeof parsed === 'object' && parsed !== null ? { ...parsed } : null;
  } catch {
    return null;
  }
}

/** One value per zone, for this property of the model. For "skeuMap" it's the zone at each position of the drawing. */
export function getZoneConfigurationKeyValues(attributes: unknown, key: ZoneKey): string[] | null | undefined {
  const { zoneConfig, skeuoMap, zoneConfiguration } = mapApplianceAttributes(attributes);
  const values = Object.values(parseZoneConfigData(zoneConfiguration) ?? {}).map((entry) => entry?.[key]);
  const given = values.filter((value) => value !== undefined);
  switch (key) {
    case 'type':
      return zoneConfig?.split('|');
    case 'skeuMap':
      // The second character of each code is taken, so "Z3|Z1" gives "3" and "1".
      return (given.length > 0 ? given.join('|') : skeuoMap)?.split('|').map((code) => code.charAt(1));
    case 'sensor':
    case 'probe':
    case 'powerLevels':
      // A zone without the property counts as 0 to keep the positions aligned: 1, nothing and
      // "1|0" give "1", "0", "1", "0".
      return given.length > 0 ? values.flatMap((value) => String(value ?? 0).split('|')) : null;
  }
}
