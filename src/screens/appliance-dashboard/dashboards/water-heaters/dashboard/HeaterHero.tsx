/*
 * Draws the hero picture with the heater's status and water temperature, the available water
 * inside it, and two badges over its upper corners. A single selector derives the phase from the
 * heater, the present minute and whether a schedule is next, then turns it into the portrait and
 * the status text. A heater that isn't in the store is drawn as offline instead of hiding the
 * hero.
 */
import { StyleSheet, View } from 'react-native';
import { localTemperature } from '@/app/core/localDegrees';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import { ApplianceHero } from '@/appliances/components/hero/ApplianceHero';
import { portraitOf } from '@/appliances/components/hero/model/portraitOf';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import type { Appliance } from '@/appliances/model/Appliance';
import { UpdatingFirmwareBtn } from '@/screens/enrollment/firmware/campaigns/UpdatingFirmwareBtn';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { useIsStale } from '@/appliances/hooks/useIsStale';
import { heaterPhaseOf, phaseText, valuesOf } from '../model/heaterPhaseOf';
import { useNextSchedule } from '../useNextSchedule';
import { AvailableWater } from './AvailableWater';
import { ReachBadge } from './ReachBadge';

/** The heater's status, its water temperature, and the amount of hot water. */
export function HeaterHero({ macAddress }: { macAddress: string }) {
  const isStale = useIsStale();
  const hasSchedule = !!useNextSchedule(macAddress);
  const minute = usePresentMinute();
  // The selector also reads minute and hasSchedule from the render, so the status can change
  // without a new report. Everything besides status and temp is handed to ApplianceHero as its
  // portrait props.
  const { status, temp, ...portrait } = useFromAppliance((heater: Appliance | undefined) => {
    if (!heater) return { type: 'WH', state: 'offline', variant: undefined, status: '', temp: undefined } as const;
    const phase = heaterPhaseOf(heater, minute, hasSchedule);
    const values = valuesOf(heater);
    // A temp of 0 is still shown, because the figure is left out for undefined alone.
    return { ...portraitOf(heater, phase), status: phaseText(phase, values, minute), temp: numberOf(values.temp) };
  }, macAddress);

  return (
    <View>
      <ApplianceHero
        {...portrait}
        status={status}
        isStale={isStale}
        figure={temp === undefined ? undefined : localTemperature(temp)}
        caption={translate('APPLIANCE_DASHBOARD.READING.WATER')}
      >
        <AvailableWater macAddress={macAddress} />
      </ApplianceHero>
      <View style={[styles.badge, styles.first]}>
        <UpdatingFirmwareBtn />
      </View>
      <View style={[styles.badge, styles.last]}>
        <ReachBadge macAddress={macAddress} />
      </View>
    </View>
  );
}

/**
 * With 'box-none' the 48 by 48 boxes don't take touches themselves, only their children do, so an
 * empty badge doesn't block the hero below it. Start and end swap sides in right-to-left layouts.
 */
const styles = StyleSheet.create({
  badge: { position: 'absolute', top: 16, width: 48, height: 48, pointerEvents: 'box-none' },
  first: { start: 16 },
  last: { end: 16 },
});
