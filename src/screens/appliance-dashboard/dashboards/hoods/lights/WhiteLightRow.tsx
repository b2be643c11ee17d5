import { useState } from 'react';
import { lazyOverlay } from '@/_shared/design-system/components/overlay/lazyOverlay';
import { translate } from '@/app/core/translate';
import { LightsOff, LightsOn50 } from '@/generated/icons/kitchen';
import { HoodControlCardRow, type HoodControlCardRowProps } from '../dashboard/HoodControlCardRow';
import { useHoodControl } from '../dashboard/useHoodControl';
import type { Lock } from '../dashboard/useHoodLocks';
import { getLightStatusTextHood, temperatureOf } from '../model/whiteLight';

const DrawerHoodLight = lazyOverlay('DrawerHoodLight', async () => (await import('./DrawerHoodLight')).DrawerHoodLight);

interface Props extends Omit<HoodControlCardRowProps, 'icon' | 'title' | 'value' | 'onChange' | 'isArrowPresent'> {
  lights: boolean;
  setLights: (next: (wasOn: boolean) => boolean) => void;
  lightTemperatureAvailable: boolean;
}

const HoodControlLights = ({ lights, setLights, lightTemperatureAvailable, ...row }: Props) => (
  <HoodControlCardRow
    {...row}
    icon={lights ? LightsOn50 : LightsOff}
    title={translate(lights ? 'HO.DASHBOARD.LIGHTS_ON_TITLE' : 'HO.DASHBOARD.LIGHTS_OFF_TITLE')}
    value={lights}
    onChange={() => setLights((wasOn) => !wasOn)}
    isArrowPresent={lights && lightTemperatureAvailable}
    testID="white-light"
  />
);

export function WhiteLightRow(lock: Lock) {
  const light = useHoodControl('lightStatus');
  const temperature = useHoodControl('whiteLightTemp');
  const [isChoosing, setIsChoosing] = useState(false);
  if (!light.isAvailable) return null;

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
