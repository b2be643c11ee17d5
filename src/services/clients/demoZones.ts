import { demoAppliances } from '@/appliances/demo/demoAppliances';
import { sampleZones } from './heatPumpSamples';
import { inWords } from './inWords';

/** The zones of the demo's heat pump. */
export const demoZones = (macAddress: string) =>
  sampleZones(demoAppliances.find((appliance) => appliance.macAddress === macAddress)?.model.status ?? {}, inWords);
