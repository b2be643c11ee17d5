/*
 * Presents the microwave program proposed for the guided answers and offers to start it.
 * `WithProposal` supplies the cycle and the choices, `IfStartable` stands between them and the
 * page, and `Proposal` turns them into a draft command. The values on the card are read back from
 * that draft, so what the cook sees is what would be sent. The probe gets extra care: it can block
 * the start, change the wording of the time and add a warning about raw food.
 */
import { shallowEqual } from 'react-redux';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { temperatureText, withUnit } from '@/app/core/units';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { GlyphMap } from '@/generated/icons/glyphs';
import { findMicrowaveDish } from '@/services/model/guided/microwaveDishes';
import type { GuidedChoices, SuggestedCycle } from '@/services/model/records/guidedCooking';
import { formattedDurationForMW } from '../../../ovens/model/cookDurations';
import { NO_PROBE } from '../../../ovens/model/probeAtHand';
import { valueFor, type Setting } from '../../../ovens/options/model/cookingSettings';
import { settingIcons } from '../../../ovens/options/settingIcons';
import { cookingSuggestion } from '../../../ovens/programs/model/cookingSuggestion';
import { getProbeAtHand } from '../../../ovens/state/getProbeAtHand';
import { SPECIAL_WORDS } from '../model/choices';
import { microwaveDraft } from '../model/microwaveDraft';
import { stepBeforeProposal } from '../model/turns';
import { Advice } from '../proposal/Advice';
import { IfStartable } from '../proposal/IfStartable';
import { SpecialProgramCard, type ProposalLine } from '../proposal/SpecialProgramCard';
import { useProposalStart } from '../proposal/useProposalStart';
import { WithProposal } from '../proposal/WithProposal';
import { GuidedPage } from '../step/GuidedPage';
import { MICROWAVE_STEPS, microwaveFlow } from './microwaveFlow';

/**
 * Steps count from 0, so the proposal takes the last place, 4 of 5.
 */
const progress = { steps: MICROWAVE_STEPS, current: MICROWAVE_STEPS - 1 };

function Proposal({ cycle, choices }: { cycle: SuggestedCycle; choices: GuidedChoices }) {
  const { prName = '' } = cycle;
  const program = useAppSelector((state) => getStartProgram(state)?.[prName]);
  // The comparison goes field by field, so a new object with the same values causes no redraw.
  const { idProbe, probeObstacle } = useAppSelector((state) => getProbeAtHand(state), shallowEqual);
  // A target of 0 stands for cooking without the probe, even if a temperature is still among the
  // choices.
  const probe = { target: choices.probe ? choices.probeTemperature : 0, idProbe };
  const draft = microwaveDraft(cycle, program, probe, choices.weight);
  // Reads a setting from the draft and gives 0 if it is absent, so the checks below can simply
  // compare with 0.
  const sent = (setting: Setting) => valueFor(setting, draft.command.parameters) ?? 0;
  const ancillaries = { suggestionsParamsMW: { ...cycle.suggestions } };
  // If the probe was chosen but the draft carries no target for it, the start is refused as if
  // there were no probe. With a target, the probe's present obstacle counts. Without the choice
  // there is no problem to report.
  const button = useProposalStart(draft, {
    problem: !!choices.probe && (sent('PROBE') > 0 ? probeObstacle : NO_PROBE),
    ancillaries,
  });

  // Temperature, power and time appear if the cycle names them, preheating and probe if the draft
  // holds a value above 0. The shown numbers come from the draft in either case. The duration is
  // divided by 60 for the formatter, so 1800 is passed as 30. With a probe target the time is
  // worded as an upper limit.
  const lines: (ProposalLine | false)[] = [
    !!cycle.temperature && {
      icon: GlyphMap['vokra317-temp-on'],
      label: translate('OV.PROGRAM_DETAIL.PROGRAM_TEMPERATURE'),
      value: temperatureText(sent('TEMPERATURE')),
    },
    !!cycle.power && {
      icon: settingIcons.POWER,
      label: translate('COOKING_OPTIONS.POWER'),
      value: withUnit(sent('POWER'), 'W'),
    },
    sent('PREHEAT') > 0 && {
      icon: settingIcons.PREHEAT,
      label: translate('OV.PROGRAM_DETAIL.PREHEAT'),
      value: translate('MW.EVERYDAY_COOKING.PREHEATING_ON'),
    },
    !!cycle.programTime && {
      icon: GlyphMap.clock,
      label: translate(sent('PROBE') > 0 ? 'GUIDED.AT_MOST' : 'OV.PROGRAM_DETAIL.PROGRAM_DURATION'),
      value: formattedDurationForMW(sent('DURATION') / 60),
    },
    sent('PROBE') > 0 && {
      icon: GlyphMap['hobs-general-probe'],
      label: translate('ACCESSORY.SP_NAME'),
      value: temperatureText(sent('PROBE')),
    },
  ];
  // A dish without a core temperature gives 0, and no probe target above 0 can fall below that, so
  // it gets no warning.
  const core = findMicrowaveDish(choices.subCategory)?.core ?? 0;
  // For chicken a target of 40 °C counts as raw and 78 °C does not. The first condition keeps a
  // start without the probe, whose value is 0, from being warned about.
  const endsRaw = sent('PROBE') > 0 && sent('PROBE') < core;
  const food = translate(`${SPECIAL_WORDS}${choices.subCategory}`);
  // If there is no such step, `onBack` gets no handler of its own.
  const before = stepBeforeProposal(cycle);

  return (
    <GuidedPage
      flow={microwaveFlow}
      progress={progress}
      button={button}
      caution={endsRaw ? translate('GUIDED.DONE_AT', { temperature: temperatureText(core) }) : undefined}
      onBack={before && (() => NavigationService.navigate(before))}
    >
      <SpecialProgramCard
        food={choices.subCategory}
        title={translate(prName)}
        subtitle={choices.weight ? `${food} · ${withUnit(choices.weight, 'g')}` : food}
        lines={lines}
      />
      <Advice parts={cookingSuggestion(ancillaries)} />
      {sent('PROBE') > 0 && (
        <InfoBox.Standalone
          iconMonochromeName={GlyphMap['light-bulb-on']}
          description={translate('MW.EVERYDAY_COOKING.PROBE_HINT_TEXT')}
        />
      )}
    </GuidedPage>
  );
}

const chooseAgain = () => NavigationService.navigate('EverydayCookingFoodSelection');

/**
 * `Proposal` sits inside both wrappers, so its hooks run only once there is a cycle to work on.
 */
export const SuggestedProgramEverydayCookingMW = () => (
  <WithProposal flow={microwaveFlow} progress={progress} chooseAgain={chooseAgain}>
    {(cycle, choices) => (
      <IfStartable flow={microwaveFlow} progress={progress} cycle={cycle} food={choices.subCategory}>
        <Proposal cycle={cycle} choices={choices} />
      </IfStartable>
    )}
  </WithProposal>
);
