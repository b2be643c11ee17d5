/*
 * Edits a draft of a program's probe settings and writes it back through the setters in the route
 * params. The switch, the probe and the temperature start from the params and stay local until
 * confirmed, so closing the page changes nothing in the program. Confirming either returns with a
 * toast for a read-only program, asks in a popup first, or writes back at once; the popup's
 * confirmation ends in the same write. The probes come from the store, so the effective selection
 * is worked out anew on each render.
 */
import { useState } from 'react';
import { nearestNumber, numberItems, type NumberRange } from '@/_shared/blocks/option-drawer/model/numberRange';
import { NumberWheel } from '@/_shared/blocks/option-drawer/NumberWheel';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { USUAL_CORE } from '../../model/vocabulary';
import { getProbeStatusList } from '../../state/ovenFacts';
import { SwitchCard } from '../components/SwitchCard';
import { ProbeTroubleshootingSteps } from '../help/ProbeTroubleshootingSteps';
import { HIDE_PROBE_REMINDER } from '../model/promptKeys';
import type { ProbeActivationParams } from '../model/routes';
import { GOAL_RANGE } from '../model/temperatures';
import { probeRowOf } from '../selection/probeRowOf';
import { RadioWithInformationList } from '../selection/RadioWithInformationList';
import { ContinueWithProbePopup } from './ContinueWithProbePopup';

/** A minimum of 0 in a definition means "no probe", and isn't a valid target. */
const rangeOf = (definition: ProbeActivationParams['probeInfo']): NumberRange => ({
  min: numberOf(definition?.minimumValue) || GOAL_RANGE.min,
  max: numberOf(definition?.maximumValue) || GOAL_RANGE.max,
  step: numberOf(definition?.incrementValue) || 1,
});

/** Selects whether an oven's program uses a probe, which one, and the core temperature. */
export function ProbeActivationScreen() {
  const program = useKuvRoute<'ProbeActivation'>().params;
  const isReminderHidden = useAppSelector((state) => popupsSlice.selectors.getPopup(state, HIDE_PROBE_REMINDER));
  // The stored choice is only the default. A caller that passes true gets the question even if the
  // person has hidden it, and one that passes false never does.
  const { remindProbeTemperatureSelected: reminds = !isReminderHidden } = program;
  // Each limit falls back by itself: a minimum of 0, a maximum of 90 and an increment of 0 give 30
  // to 90 in steps of 1.
  const range = rangeOf(program.probeInfo);
  const rows = useAppSelector(getProbeStatusList).map(probeRowOf);
  const [isOn, setIsOn] = useState(program.isProbeOn);
  // What the person or the program asked for, which may be a probe that is missing or disabled.
  // It's kept as it is, so that the selection returns once that probe is usable again.
  const [wantedId, setWantedId] = useState(program.idSelectedProbe);
  // A target that is missing or 0 starts from USUAL_CORE. The value is fitted to the range so that
  // the wheel can show it, but only on the first render.
  const [target, setTarget] = useState(nearestNumber(range, numberOf(program.targetTemperature) || USUAL_CORE));
  const [isAsked, setIsAsked] = useState(false);
  // Rows with a reason stay in the list shown below, but can't become the selection.
  const usable = rows.filter(({ disabledReason }) => !disabledReason);
  // With A disabled and B and C usable, a wish for C gives C, while a wish for A or for nothing
  // gives B. If none is usable, the ID is undefined, which disables the confirm button as long as
  // the switch is on.
  const selectedId = (usable.find(({ id }) => id === wantedId) ?? usable[0])?.id;

  // Called directly or by the popup. With the switch off, only the switch is written, and the
  // setters for the probe and the temperature aren't called.
  function writeBack() {
    setIsAsked(false);
    program.setPressedSwitchProbe(isOn);
    if (isOn && selectedId) program.setProgramDetailsIdSelectedProbe(selectedId);
    if (isOn) program.setProbeTemp(target);
    NavigationService.goBack();
  }

  // Read-only is checked first, so that none of the settings is written. The question comes only
  // when this visit turns the probe on: a program that already used one can get another target or
  // probe without being asked.
  function confirm() {
    if (program.readOnly) {
      program.setReadOnlyToast?.(true);
      NavigationService.goBack();
    } else if (isOn && !program.isProbeOn && reminds) setIsAsked(true);
    else writeBack();
  }

  // An empty list replaces the selection with troubleshooting steps. A list with only disabled
  // probes still shows its rows and the wheel, and the confirm button stays disabled.
  return (
    <PageFrame
      title={program.modalTitle ?? translate('PROBE.TITLE')}
      isLeftClose
      buttons={{
        buttonPrimary: {
          label: translate('GLOBALS.GENERAL.CONFIRM'),
          isDisabled: isOn && !selectedId,
          disabledReason: translate('OV.PROBE_PAIRING.NO_PROBE_DETECTED'),
          onPress: confirm,
        },
      }}
    >
      <SwitchCard
        cardText={translate('PROBE.OVEN.COOK_WITH')}
        switchValue={isOn}
        onValueChange={setIsOn}
        disabled={program.readOnly}
      >
        <Typography variant="body_sm_regular">{translate('PROBE.OVEN.DESCRIPTION')}</Typography>
      </SwitchCard>
      {isOn && rows.length === 0 && <ProbeTroubleshootingSteps />}
      {isOn && rows.length > 0 && (
        <>
          <PageSection title={translate('PROBE.OVEN.WHICH')}>
            <RadioWithInformationList items={rows} selectedId={selectedId} onSelect={setWantedId} />
          </PageSection>
          <PageSection title={translate('PROBE.OVEN.CORE')} backgroundColor={colors.solidWhite}>
            <NumberWheel
              data={numberItems(range)}
              value={target}
              unit="°C"
              onChange={setTarget}
              accessibilityLabel={translate('PROBE.OVEN.CORE')}
            />
          </PageSection>
        </>
      )}
      {isAsked && <ContinueWithProbePopup onConfirm={writeBack} onCancel={() => setIsAsked(false)} />}
    </PageFrame>
  );
}
