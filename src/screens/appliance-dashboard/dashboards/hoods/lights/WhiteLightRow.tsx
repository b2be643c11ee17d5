/*
 * Shows the switch of the white light and, behind its arrow, the drawer for the light's
 * temperature. The light and its temperature are separate controls, and a hood may have the first
 * without the second.
 */
import { useState } from 'react';
import { lazyOverlay } from '@/_shared/design-system/components/overlay/lazyOverlay';
import { useHoodControl } from '../dashboard/useHoodControl';
import type { Lock } from '../dashboard/useHoodLocks';
import { getLightStatusTextHood, temperatureOf } from '../model/whiteLight';
import { HoodControlLights } from './HoodControlLights';

const DrawerHoodLight = lazyOverlay('DrawerHoodLight', async () => (await import('./DrawerHoodLight')).DrawerHoodLight);

export function WhiteLightRow(lock: Lock) {
  const light = useHoodControl('lightStatus');
  const temperature = useHoodControl('whiteLightTemp');
  const [isChoosing, setIsChoosing] = useState(false);
  // Has to stay below the hooks, as React needs the same ones on each render.
  if (!light.isAvailable) return null;

  // The light's own state is shown before that of the temperature. A confirmed temperature goes
  // straight to its control, without conversion.
  return (
    <>
      <HoodControlLights
        {...lock}
        lights={light.isOn}
        setLights={light.turn}
        state={light.state ?? temperature.state}
        description={getLightStatusTextHood(temperature.value, light.value, temperature.isAvailable)}
        lightTemperatureAvailable={temperature.isAvailable}
        onArrowPress={() => setIsChoosing(true)}
      />
      <DrawerHoodLight
        isVisible={isChoosing}
        value={temperatureOf(temperature.value)?.whiteLightTemp}
        onConfirm={temperature.choose}
        onClose={() => setIsChoosing(false)}
      />
    </>
  );
}
