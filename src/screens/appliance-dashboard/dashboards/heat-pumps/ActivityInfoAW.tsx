/*
 * Shows a phase line for a heat pump with a temperature as its detail: the room's, or the water's
 * if there is none.
 */
import type { Appliance } from '@/appliances/model/Appliance';
import type { Named } from '@/appliances/model/ParameterName';
import type { CardLineProps } from '@/screens/home/cards/model/cardLines';
import { measured } from '@/screens/home/cards/model/measured';
import { PhaseLine } from '@/screens/home/cards/PhaseLine';

/**
 * Merges tempDhw into the known parameter names. This affects types only, not the running code.
 */
declare module '@/appliances/model/ParameterName' {
  interface StatusParameters extends Named<'tempDhw'> {}
}

/** A heat pump that only heats water has no room temperature. */
const temperatureOf = (pump: Appliance) => measured(pump, 'room', 'tempZ1') ?? measured(pump, 'water', 'tempDhw');

export const ActivityInfoAW = (card: CardLineProps) => <PhaseLine {...card} detailOf={temperatureOf} />;
