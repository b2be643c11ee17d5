/*
 * Shows the switch of the coloured light and, behind its arrow, the drawer for colour and
 * brightness. The switch and the colour are separate parameters of the hood, so each has its own
 * control here.
 */
import { useState } from 'react';
import { lazyOverlay } from '@/_shared/design-system/components/overlay/lazyOverlay';
import { translate } from '@/app/core/translate';
import { useHoodControl } from '../dashboard/useHoodControl';
import type { Lock } from '../dashboard/useHoodLocks';
import { colouredLightOf, FULL_WHITE, rgbValueOf } from '../model/colouredLight';
import { HoodControlRGB } from './HoodControlRGB';

const HoodRGBController = lazyOverlay(
  'HoodRGBController',
  async () => (await import('./HoodRGBController')).HoodRGBController,
);

export function ColouredLightRow(lock: Lock) {
  const light = useHoodControl('rgbLightStatus');
  const colour = useHoodControl('rgbLightColors');
  const [isChoosing, setIsChoosing] = useState(false);
  // Has to stay below the hooks, which React needs in the same order on each render.
  if (!light.isAvailable) return null;

  // Undefined if the hood reports no readable colour. The description is then the general one, and
  // the drawer starts from full white.
  const chosen = colouredLightOf(colour.value);
  const description =
    light.isOn && chosen
      ? translate('HO.RGB_CONTROLLER.SHINES', { colour: translate(chosen.title), brightness: chosen.brightness })
      : translate('HO.DASHBOARD.RGB_DESCRIPTION');

  // The row has room for one state, so that of the switch comes before that of the colour.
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
