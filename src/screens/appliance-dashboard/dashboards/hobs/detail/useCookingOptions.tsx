import { useState } from 'react';
import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import { translate } from '@/app/core/translate';
import { HobProbe } from '@/generated/icons/hob';
import { CookingTypeDrawer } from '../model/cookingDetail';
import { cooksWithProbe, type HobProgram } from '../model/HobProgram';
import { maxMinutesOf, withFirstPhase } from '../model/manualProgram';
import { isUsed, phasesOf } from '../model/phases';
import { useHob } from '../state/useHob';
import { CookingTypeDrawerView } from './CookingTypeDrawerView';

const { TIME, PROBE } = CookingTypeDrawer;

/** The timer and the probe's settings for a program with a single phase, if the hob allows changes. */
export function useCookingOptions(given: HobProgram) {
  const hob = useHob();
  const [program, setProgram] = useState(given);
  const [kind, setKind] = useState<CookingTypeDrawer>(TIME);
  const [isVisible, setIsVisible] = useState(false);

  const [first, ...later] = phasesOf(program.parameters);
  const isSingle = !later.some(isUsed);
  const maxMinutes = maxMinutesOf(hob, program.programName ?? '');
  const { probe: probeChoice, prPhase1_Temp: ownTemperature } =
    hob.programs?.[program.programName ?? '']?.parameters ?? {};
  const takesProbe = hob.hasProbe && !!probeChoice && probeChoice.typology !== 'fixed';

  function apply(value: number) {
    if (kind === TIME) return setProgram(withFirstPhase(program, { duration: value }));
    const probe = { probe: value ? '1' : '0', prPhase1_Temp: String(value || ownTemperature?.defaultValue || 0) };
    setProgram({ ...program, parameters: { ...program.parameters, ...probe } });
  }
  const button = (
    opened: CookingTypeDrawer,
    label: string,
    icon: ButtonRecord['iconMonochromeName'],
  ): ButtonRecord => ({
    label: translate(label),
    iconMonochromeName: icon,
    testID: `set-${opened}`,
    onPress() {
      setKind(opened);
      setIsVisible(true);
    },
  });

  return {
    program,
    isChanged: program !== given,
    buttons: [
      ...(isSingle && takesProbe ? [button(PROBE, 'IH.DETAIL.PROBE', HobProbe)] : []),
      ...(isSingle && maxMinutes ? [button(TIME, 'IH.DETAIL.TIMER', 'icon.cross.notifications')] : []),
    ],
    drawer: (
      <CookingTypeDrawerView
        kind={kind}
        isVisible={isVisible}
        value={kind === TIME ? (first?.duration ?? 1) : (cooksWithProbe(program) && first?.temp) || 0}
        maxMinutes={maxMinutes ?? 1}
        onConfirm={apply}
        onClose={() => setIsVisible(false)}
      />
    ),
  };
}
