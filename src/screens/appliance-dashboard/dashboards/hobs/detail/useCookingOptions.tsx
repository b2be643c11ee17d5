/*
 * Keeps an editable program in state, and supplies the buttons and the drawer that change it. A
 * button sets the kind and opens the one drawer; a confirmed value goes through apply, which
 * builds a new program, and the next render derives the minutes and the use of the probe from
 * that. The time without the probe is kept beside the program, as the program holds a different
 * one while the probe is in use.
 */
import { useState } from 'react';
import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import { translate } from '@/app/core/translate';
import { HobProbe } from '@/generated/icons/hob';
import { withoutTimeInHand } from '@/services/model/guided/timeInHand';
import { CookingTypeDrawer } from '../model/cookingDetail';
import { cooksWithProbe, type HobProgram } from '../model/HobProgram';
import { maxMinutesOf, withCoreTemperature, withFirstPhase } from '../model/manualProgram';
import { isUsed, phasesOf } from '../model/phases';
import { useHob } from '../state/useHob';
import { CookingTypeDrawerView } from './CookingTypeDrawerView';

const { TIME, PROBE } = CookingTypeDrawer;

/** The timer and the probe's settings for a program with a single phase, if the hob allows changes. */
export function useCookingOptions(given: HobProgram) {
  const hob = useHob();
  // Only the first given is taken over. A new object on a later render leaves the edited program
  // as it is but makes isChanged true, as that compares identities.
  const [program, setProgram] = useState(given);
  const [kind, setKind] = useState<CookingTypeDrawer>(TIME);
  const [isVisible, setIsVisible] = useState(false);

  const [first, ...later] = phasesOf(program.parameters);
  // Phases that are present but unused don't count, so a program whose second phase is all zeros
  // can still be edited.
  const isSingle = !later.some(isUsed);
  const maxMinutes = maxMinutesOf(hob, program.programName ?? '');
  const probeChoice = hob.programs?.[program.programName ?? '']?.parameters?.probe;
  const takesProbe = hob.hasProbe && !!probeChoice && probeChoice.typology !== 'fixed';
  const minutes = first?.duration ?? 0;
  const hasProbe = cooksWithProbe(program);
  // withCoreTemperature starts from this time, so choosing several targets in a row doesn't
  // lengthen it repeatedly: 40 minutes become 56 with a target of 54, stay 56 with 60, and return
  // to 40 with 0.
  const [ownMinutes, setOwnMinutes] = useState(hasProbe ? withoutTimeInHand(minutes) : minutes);

  function apply(value: number) {
    if (kind === PROBE) return setProgram(withCoreTemperature(hob, program, value, ownMinutes));
    setProgram(withFirstPhase(hob, program, { duration: value }));
    if (!hasProbe) setOwnMinutes(value);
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
        value={kind === TIME ? minutes || 1 : (hasProbe && first?.temp) || 0}
        maxMinutes={maxMinutes ?? 1}
        onConfirm={apply}
        onClose={() => setIsVisible(false)}
      />
    ),
  };
}
