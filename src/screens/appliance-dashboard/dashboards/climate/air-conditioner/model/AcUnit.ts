import type { ACInstallationType, Appliance } from '@/appliances/model/Appliance';
import { ACSeries } from '@/appliances/model/series';
import { isRacCompactCassette } from '@/appliances/model/seriesVersion';

/** Decides which settings a unit's programs have. */
export type UnitKind = 'room' | 'vux' | 'duct' | 'cassette';

/**
 * How a unit directs the air: by four blades, or by a vertical and a horizontal flap. A console only has one of these.
 */
export type AirOutlet = 'cassette' | 'compactCassette' | 'slimDuct' | 'console' | 'flaps';

export interface AcUnit {
  kind: UnitKind;
  outlet: AirOutlet;
  installationType: ACInstallationType | undefined;
}

export type UnitRecord = Pick<Appliance, 'applianceInstallationType' | 'brand' | 'series' | 'seriesVersion'>;

function outletOf(appliance: UnitRecord): AirOutlet {
  const { applianceInstallationType, series } = appliance;
  if (applianceInstallationType === 'CAC' && series === ACSeries.cassette) return 'cassette';
  if (isRacCompactCassette(appliance)) return 'compactCassette';
  if (series === ACSeries.duct) return 'slimDuct';
  return series === ACSeries.console ? 'console' : 'flaps';
}

const kinds: Record<AirOutlet, UnitKind> = {
  cassette: 'cassette',
  compactCassette: 'room',
  slimDuct: 'duct',
  console: 'duct',
  flaps: 'room',
};

export function unitOf(appliance: UnitRecord = {}): AcUnit {
  const outlet = outletOf(appliance);
  const kind = appliance.brand === 'vux' ? 'vux' : kinds[outlet];
  return { kind, outlet, installationType: appliance.applianceInstallationType };
}

export const hasBlades = ({ outlet }: AcUnit) => outlet === 'cassette' || outlet === 'compactCassette';
