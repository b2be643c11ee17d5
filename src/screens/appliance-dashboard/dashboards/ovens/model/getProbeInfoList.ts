import { numberOf } from '@/app/core/units';
import type { ShadowParameters } from '@/appliances/model/Appliance';

export interface ProbeInfo {
  idProbe: string;
  status: 'AVAILABLE' | 'EMPLOYED';
  /** In per cent. Undefined for a wired probe. */
  battery?: number;
  /** In °C. Only set while the oven cooks with the probe. */
  temperature?: number;
  targetTemperature?: number;
}

const PLACES = [1, 2] as const;

/** The probes that an oven reports. */
export const getProbeInfoList = (parameters: ShadowParameters = {}): ProbeInfo[] =>
  PLACES.flatMap((place) => {
    const idProbe = parameters[`idAvailableProbe${place}`]?.parNewVal;
    if (!idProbe || idProbe === '0') return [];
    const battery = numberOf(parameters[`batteryAvailableProbe${place}`]?.parNewVal);
    const employedAs = PLACES.find((at) => parameters[`idEmployedProbe${at}`]?.parNewVal === idProbe);
    if (!employedAs) return { idProbe, status: 'AVAILABLE', battery };
    return {
      idProbe,
      status: 'EMPLOYED',
      battery,
      temperature: numberOf(parameters[`tempEmployedProbe${employedAs}`]?.parNewVal),
      targetTemperature: numberOf(parameters[`tempSelEmployedProbe${employedAs}`]?.parNewVal),
    };
  });
