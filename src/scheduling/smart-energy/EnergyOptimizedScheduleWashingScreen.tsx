/*
 * Lets the user choose a time window for one run of a laundry or dishwasher program and saves it
 * as an energy plan. The program comes from the route or, failing that, from the plan that already
 * exists, and this choice steers the questions, the remove button and the note about a replaced
 * plan. The window lives in a draft, which feeds the cards, the text below them and the saved
 * options. Saving passes through useStart, whose send callback submits the options and gives
 * showDashboard as the follow-up.
 */
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { useDraft } from '@/_shared/blocks/draft-page/useDraft';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { Typography } from '@/_shared/design-system/components/Typography';
import { hoursAndMinutes } from '@/app/core/durations';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { withUnit } from '@/app/core/units';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useNow } from '@/app/core/useNow';
import { showDashboard } from '@/app/frame/navigation/showDashboard';
import { useApplianceRecord, type ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useStart } from '@/appliances/hooks/useStart';
import { getActiveApplianceCommands } from '@/appliances/state/activeAppliance';
import type { ProgramStart } from '@/programs/start/model/ProgramStart';
import { showStartReminder } from '@/programs/start/questions/confirmation';
import { despiteOthers } from '@/programs/start/questions/despitePlan';
import { withoutDelay } from '@/screens/appliance-dashboard/dashboards/laundry/model/withoutDelay';
import { programTitle } from '../forms/model/stepValues';
import { EnumFrequency } from '../model/frequency';
import { ReplacedPlanNote } from './components/ReplacedPlanNote';
import { WindowCards } from './components/WindowCards';
import { energyOfStart } from './model/energyOfStart';
import { withWindow } from './model/planForm';
import { headerContent, smartSolarScheduleAC } from './model/planRows';
import { providerTexts } from './model/providerTexts';
import { smartGridOptionsOf } from './model/setSmartGridOptionsFunction';
import { SUNNY_HOURS, whenText, windowAhead, windowOf } from './model/startWindow';
import { useCancelPlan } from './useCancelPlan';
import { usePlanChange } from './usePlanChange';
import { useSmartGridOptions } from './useSmartGridOptions';

function PlanOf({ appliance }: { appliance: ApplianceRecord }) {
  const { providerName, navigationParams, cycleDurationForEnergy } =
    useKuvRoute<'EnergyOptimizedScheduleWashing'>().params;
  const commands = useAppSelector(getActiveApplianceCommands);
  const { options, plan, provider } = useSmartGridOptions(appliance.macAddress, providerName);
  const cancelling = useCancelPlan(appliance, options, provider);
  // Opens with the stored window if the options hold a command, otherwise with the default hours.
  const draft = useDraft(options?.scheduledCommand ? windowOf(options) : SUNNY_HOURS);
  // Depends on the clock as well as on the draft, so it is computed through useNow: the window
  // that lies ahead can change while the screen stays open.
  const when = useNow((now) => whenText(windowAhead(draft.values, new Date(now)), new Date(now)));

  // Set when the user comes with a program to plan. Without it, the screen shows the existing
  // plan.
  const offered = navigationParams?.energyOptimizedCommand;
  const { submit, ...saving } = usePlanChange({ tellsReplaced: !!offered });
  const planned = plan?.scheduledCommand;
  // Spreading an undefined setupStart adds nothing. With neither an offered program nor a plan,
  // programName is therefore undefined, and the page below shows its empty state.
  const source = offered ?? { ...planned?.setupStart, programName: planned?.scheduledProgram };
  const selected = withoutDelay({ command: source });
  const { programName, parameters, ancillaryParameters } = selected.command;
  const { applianceTypeName, macAddress } = appliance;
  const { minutes, kWh } = energyOfStart(applianceTypeName, selected.command, commands, cycleDurationForEnergy);

  // The question about other plans is left out only when the existing plan itself is being
  // changed, that is, with a plan and no offered program. An offered program brings up both
  // questions, whether or not a plan exists.
  const { start, isStarting } = useStart<ProgramStart>({
    macAddress,
    questions: [...(plan && !offered ? [] : [despiteOthers('plan')]), showStartReminder],
    send() {
      // The program's parameters go under aCOptions for these appliances too. The appliance
      // options come from source, not from the selected command, and the frequency is fixed to a
      // single run.
      const changes = {
        ...withWindow(draft.values),
        programName,
        aCOptions: parameters,
        acAncillaryParameters: ancillaryParameters,
        applianceOptions: source.applianceOptions,
        frequency: EnumFrequency.ONCE,
      };
      // They stay as chosen, also if a plan of another phone comes to light.
      draft.change(draft.values);
      // EnergyOptimizedScheduleScreen passes the edited options as second argument; here it is
      // undefined, also when a plan exists. Whatever the new plan needs from the old one must
      // therefore be in changes.
      submit(smartGridOptionsOf(appliance, undefined, changes, provider, true), showDashboard);
    },
  });

  // Only the title of the first row is used, as the label of the program.
  const [programRow] = smartSolarScheduleAC;
  const { title, description } = providerTexts(provider);
  // Equal start and end count as a problem, since 10:00 to 10:00 has no length; an end before the
  // start isn't reported here. Saving and cancelling share the page, so either of them can mark it
  // as saved. The duration's fallback to 0 is needed because the text is computed even while its
  // row is hidden.
  return (
    <DraftPage
      {...saving}
      isSaving={saving.isSaving || isStarting}
      draft={draft}
      title={headerContent().headerName}
      isLeftClose
      subtitle={programName && description}
      status={programName ? undefined : 'empty'}
      emptyState={{
        illustrationName: 'NO_SCHEDULES',
        title: translate('SMART_ENERGY.NO_PROGRAM_TITLE'),
        description: translate('SMART_ENERGY.NO_PROGRAM_DESCRIPTION'),
      }}
      saveLabel={translate('SMART_ENERGY.PLAN.SAVE')}
      onSave={() => start({ selected, minutes })}
      problem={draft.values.start === draft.values.end ? translate('BLOCKS.SCHEDULE.NO_LENGTH') : undefined}
      isSaved={saving.isSaved || cancelling.isCancelled}
      removeButton={
        plan && !offered ? { label: translate('SMART_ENERGY.PLAN.END'), onPress: cancelling.ask } : undefined
      }
    >
      {offered && !saving.isSaving && <ReplacedPlanNote programName={plan?.programName} />}
      <PageSection title={title}>
        <WindowCards window={draft.values} onChange={draft.change} />
        <Typography variant="body_md_regular">{when}</Typography>
      </PageSection>
      <List.Item>
        <Item.Inline title={translate(programRow.title)} feedback={programTitle(programName)} />
        <Item.Inline
          isVisible={!!minutes}
          title={translate('SMART_ENERGY.DURATION')}
          feedback={hoursAndMinutes(minutes ?? 0)}
        />
        <Item.Inline
          isVisible={!!kWh}
          title={translate('SMART_ENERGY.PLAN.CONSUMPTION')}
          feedback={withUnit(kWh, 'kWh', 2)}
        />
      </List.Item>
    </DraftPage>
  );
}

/** Lets a washer, dryer or dishwasher start between two times, when the energy provider chooses. */
export function EnergyOptimizedScheduleWashingScreen() {
  const appliance = useApplianceRecord();
  // The key gives each appliance its own draft: when another one becomes active, the window chosen
  // for the first is dropped.
  return appliance && <PlanOf key={appliance.macAddress} appliance={appliance} />;
}
