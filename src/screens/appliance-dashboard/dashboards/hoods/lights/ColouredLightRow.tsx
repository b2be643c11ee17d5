import { useState } from 'react';
import { lazyOverlay } from '@/_shared/design-system/components/overlay/lazyOverlay';
import { translate } from '@/app/core/translate';
import { LightsOff, LightsOn50 } from '@/generated/icons/kitchen';
import { HoodControlCardRow, type HoodControlCardRowProps } from '../dashboard/HoodControlCardRow';
import { useHoodControl } from '../dashboard/useHoodControl';
import type { Lock } from '../dashboard/useHoodLocks';
import { colouredLightOf, FULL_WHITE, rgbValueOf } from '../model/colouredLight';

const HoodRGBController = lazyOverlay(
  'HoodRGBController',
  async () => (await import('./HoodRGBController')).HoodRGBController,
);

interface Props extends Omit<HoodControlCardRowProps, 'icon' | 'title' | 'value' | 'onChange'> {
  switchValue: boolean;
  onSwitchChange: (next: (wasOn: boolean) => boolean) => void;
}

function HoodControlRGB({ switchValue, onSwitchChange, ...row }: Props) {
  const status = translate(switchValue ? 'HO.DASHBOARD.RGB_ON' : 'HO.DASHBOARD.RGB_OFF');
  return (
    <HoodControlCardRow
      {...row}
      icon={switchValue ? LightsOn50 : LightsOff}
      title={`${translate('HO.DASHBOARD.RGB_TITLE')} (${status})`}
      value={switchValue}
      onChange={() => onSwitchChange((wasOn) => !wasOn)}
      testID="coloured-light"
    />
  );
}

export function ColouredLightRow(lock: Lock) {
  const light = useHoodControl('rgbLightStatus');
  const colour = useHoodControl('rgbLightColors');
  const [isChoosing, setIsChoosing] = useState(false);
  if (!light.isAvailable) return null;

  const chosen = colouredLightOf(colour.value);
  const description =
    light.isOn && chosen
      ? translate('HO.RGB_CONTROLLER.SHINES', { colour: translate(chosen.title), brightness: chosen.brightness })
      : translate('HO.DASHBOARD.RGB_DESCRIPTION');

  return (
    <>
      <HoodControlRGB
        {...lock}
        switchValue={light.isOn}
        onSwitchChange={light.turn}
        state={light.state ?? colour.state}
        description={description}
        isArrowPresent={light.isOn && colour.isAvailable}
        onArrowPress={() => setIsChoosing(true)}
      />
      <HoodRGBController
        isVisible={isChoosing}
        value={chosen ?? FULL_WHITE}
        onConfirm={(confirmed) => colour.choose(rgbValueOf(confirmed))}
        onClose={() => setIsChoosing(false)}
      />
    </>
  );
}
