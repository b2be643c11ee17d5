/*
 * Edits the scenario of one appliance: the program that the inverter starts, and the slot for it.
 * The exported screen finds appliance and inverter, requests the presets and shows ScenarioOf once
 * a new list has arrived. useScenarioDraft holds the edited values in the energy slice, from where
 * the slot page reads them and where it puts its choice. Saving goes through the questions of
 * useStart before the draft is submitted; deleting asks its own question and uses the same submit.
 */
import { useEffect, useState } from 'react';
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { ChoiceDrawer } from '@/_shared/blocks/option-drawer/ChoiceDrawer';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { hoursAndMinutes } from '@/app/core/durations';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useClosePage } from '@/app/core/useClosePage';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { showDashboard } from '@/app/frame/navigation/showDashboard';
import { useApplianceRecord, type ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useStart } from '@/appliances/hooks/useStart';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { CANCEL } from '@/appliances/start/askInTurn';
import { getInverter } from '@/appliances/state/applianceFacts';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { toProgramCommand } from '@/programs/engine/model/commands/toProgramCommand';
import type { CommandSource } from '@/programs/engine/model/ProgramCommand';
import { programDontAllowSchedule } from '@/programs/model/schedulable';
import type { ProgramStart } from '@/programs/start/model/ProgramStart';
import { showStartReminder } from '@/programs/start/questions/confirmation';
import { despiteOthers } from '@/programs/start/questions/despitePlan';
import { ProgramsNote } from '@/screens/appliance-dashboard/components/ProgramsNote';
import { energySlice } from '@/screens/appliance-dashboard/dashboards/energy/state/energySlice';
import { startablePrograms } from '@/screens/appliance-dashboard/model/programFacts';
import type { InverterPreset, PresetAddress } from '@/services/model/records/scenarios';
import { presetAhead, presetOf } from '../../delayed-start/model/presetOf';
import { DeleteScheduleQuestion } from '../../forms/DeleteScheduleQuestion';
import { programTitle } from '../../forms/model/stepValues';
import { phoneZoneRow } from '../../forms/phoneZoneRow';
import { withOffset } from '../../scheduleRequests';
import { useScheduleChange } from '../../useScheduleChange';
import { getScenarioDescription, slotOf } from '../model/scenarioStatus';
import { ReplacedPlanNote } from '../components/ReplacedPlanNote';
import { scenarioDuration } from '../model/scenarioDuration';
import { isOver, scenarioFor } from '../model/scenarioSlots';
import { ActionCard } from './ActionCard';
import { scenarioCommand } from './scenarioCommand';

const { actions, selectors } = energySlice;
const { getAllApplianceTypeOptions, getCommandsOf } = appliancesSlice.selectors;
const { navigate } = NavigationService;

/**
 * Gives the first reason against saving, or undefined if there is none. The page asks it for the
 * draft, and the save asks it once more after its questions. A scenario with a program but no slot
 * yields the text for choosing a time.
 */
function problemNow(scenario: InverterPreset) {
  const slot = slotOf(scenario);
  if (!scenario.command?.programName) return translate('SCHEDULES.CHOOSE_PROGRAM');
  if (!slot) return translate('SCHEDULES.CHOOSE_TIME');
  return isOver(slot, scenario) ? translate('SCHEDULES.IN_THE_PAST') : undefined;
}

/** The scenario's draft is kept in the store, as the page for choosing a slot edits it too. */
function useScenarioDraft(
  { inverterMacAddress, applianceMacAddress }: PresetAddress,
  offered: InverterPreset['command'],
) {
  const dispatch = useAppDispatch();
  const presets = useAppSelector(selectors.getInverterPresets);
  // Kept from the first render, so a list that arrives later doesn't change what is being edited
  // or compared.
  const [stored] = useState(presetOf(presets, applianceMacAddress));
  // An offered command is combined with the stored scenario; otherwise the draft starts as a copy
  // of it, or as an empty object if nothing is stored. The state keeps one and the same object, as
  // a new one on each render would run the effect below again and overwrite the user's edits.
  const [initial] = useState(() => (offered ? scenarioFor(offered, stored) : { ...stored }));
  const write = useAppSelector(selectors.getUpsertPayload);
  useEffect(() => {
    // The slot page needs a draft in the store to work on, so it is put there on mounting. It is
    // removed on leaving, so that the next visit doesn't begin with old values.
    dispatch(actions.setUpsertPayload({ inverterMacAddress, applianceMacAddress, body: initial }));
    return () => void dispatch(actions.setUpsertPayload(undefined));
  }, [dispatch, inverterMacAddress, applianceMacAddress, initial]);

  // On the first render the effect hasn't run yet, and the store may hold nothing or the draft of
  // another appliance. The initial values serve until then.
  const values = write?.applianceMacAddress === applianceMacAddress ? write.body : initial;
  // Changes are laid over the whole draft, so a new command leaves the slot and the time zone as
  // they were.
  const change = (changed: InverterPreset) =>
    void dispatch(
      actions.setUpsertPayload({ inverterMacAddress, applianceMacAddress, body: { ...values, ...changed } }),
    );
  // Compared by content, since each change creates a new object: choosing another slot and then
  // the first one again leaves nothing to save. A field set to undefined counts the same as one
  // left out.
  const isChanged = JSON.stringify(values) !== JSON.stringify(initial);
  return { stored, initial, draft: { values, changes: values, change, isChanged } };
}

function ScenarioOf({ appliance, inverterMacAddress }: { appliance: ApplianceRecord; inverterMacAddress: string }) {
  const { macAddress, applianceTypeName: type } = appliance;
  const dispatch = useAppDispatch();
  const address = { inverterMacAddress, applianceMacAddress: macAddress };
  const commands = useAppSelector((state) => getCommandsOf(state, macAddress));
  const options = useAppSelector((state) => getAllApplianceTypeOptions(state)[type]);
  const { selectedCommand } = useKuvRoute<'SmartScenarioSchedule'>().params;
  const startOf = (source: CommandSource) => scenarioCommand(appliance, commands, source, options);
  // The command from the route matters on the first render only, when the draft is set up. Without
  // a selected command the stored scenario is edited.
  const { stored, initial, draft } = useScenarioDraft(address, commands && selectedCommand && startOf(selectedCommand));
  const { submit, ...saving } = useScheduleChange();
  const closePage = useClosePage();
  const [asked, setAsked] = useState<'program' | 'deletion'>();

  const { command } = draft.values;
  const now = new Date(usePresentMinute());
  const cycleDuration = scenarioDuration(type, commands, command);
  // True if the user came with a command whose program differs from the stored one: with COTTON
  // stored and WOOL selected, saving would replace the plan. The button for deleting is then
  // hidden, as the form no longer shows the stored scenario.
  const isAnother = !!selectedCommand && command?.programName !== stored?.command?.programName;
  const ahead = stored && presetAhead([stored], macAddress, now);
  // Editing needs a stored scenario that is still ahead. Picking another program in the drawer
  // still counts as editing if the route brought no command. An edit skips the question about
  // other plans and the note on the replaced one.
  const isEdited = !!ahead && !isAnother;
  const programs = startablePrograms(commands?.startProgram).filter(([name]) => !programDontAllowSchedule(name));

  function choose(programName: string) {
    // Confirming the same program keeps its command with all settings. A different one is built
    // from its name alone, without parameters, which scenarioCommand takes as washing only.
    if (programName !== command?.programName) draft.change({ command: startOf({ command: { programName } }) });
  }
  // The questions run in this order, with the check of the draft last, since time passes while the
  // others are open. It tells the reason and cancels if the draft can't be saved any more;
  // otherwise it hands on the start unchanged.
  const { start, isStarting } = useStart<ProgramStart>({
    macAddress,
    questions: [
      ...(isEdited ? [] : [despiteOthers('scenario')]),
      showStartReminder,
      // The slot may have begun while the question was open.
      (reminded, { tellReason }) => {
        const problem = problemNow(draft.values);
        if (problem) tellReason(problem);
        return problem ? CANCEL : reminded;
      },
    ],
    send() {
      // Saving always activates the scenario, even if the stored one was inactive.
      const body = withOffset({ ...draft.values, isActive: true });
      // Whoever came with a selected command ends up on the dashboard; otherwise this page just
      // closes.
      submit(actions.upsertInverterAppliancePresets({ ...address, body }), selectedCommand ? showDashboard : closePage);
    },
  });

  return (
    <>
      <DraftPage
        {...saving}
        isSaving={saving.isSaving || isStarting}
        draft={draft}
        title={translate('SMART_ENERGY.SCENARIO.TITLE')}
        subtitle={translate('SMART_ENERGY.SCENARIO.DESCRIPTION', { appliance: getApplianceLabel(appliance) })}
        saveLabel={translate('SMART_ENERGY.SCENARIO.SAVE')}
        onSave={() => start({ selected: toProgramCommand({ command }) })}
        problem={() => problemNow(draft.values)}
      >
        {!commands && <ProgramsNote macAddress={macAddress} />}
        <ReplacedPlanNote programName={isEdited ? undefined : ahead?.command?.programName} />
        <List.Item>
          <Item.Semantic
            title={translate('RVC.SCHEDULE.PROGRAM')}
            description={
              [programTitle(command?.programName), cycleDuration && hoursAndMinutes(cycleDuration)]
                .filter(Boolean)
                .join(' · ') || translate('AC.PROGRAM_SCHEDULE.SELECT')
            }
            leadingIcon={{ iconMonochromeName: 'icon.cross.power-settings' }}
            interactionType="navigation"
            onPress={() => setAsked('program')}
            testID="scenario-program"
          />
          <Item.Semantic
            title={translate('SMART_ENERGY.SCENARIO.SLOT')}
            description={getScenarioDescription(draft.values, now) ?? translate('SMART_ENERGY.SCENARIO.SLOT_LABEL')}
            leadingIcon={{ iconMonochromeName: 'icon.cross.sun' }}
            interactionType="navigation"
            onPress={() => navigate('CycleStartSlot', { cycleDuration })}
            testID="scenario-slot"
          />
          {phoneZoneRow({
            stored: initial.timezoneOffset,
            value: draft.values.timezoneOffset,
            onChange: (timezoneOffset) => draft.change({ timezoneOffset }),
          })}
        </List.Item>
        {stored && !isAnother && (
          <ActionCard
            title={{ lable: translate('SMART_ENERGY.SCENARIO.DELETE'), color: 'red-200' }}
            iconName="IconsDelete"
            iconColor="red-200"
            onPress={() => setAsked('deletion')}
            testID="delete-scenario"
          />
        )}
      </DraftPage>
      <ChoiceDrawer
        isVisible={asked === 'program'}
        title={translate('RVC.SCHEDULE.PROGRAM')}
        choices={programs.map(([name]) => ({ value: name, label: translate(name) }))}
        value={command?.programName}
        onConfirm={choose}
        onClose={() => setAsked(undefined)}
      />
      <DeleteScheduleQuestion
        isVisible={asked === 'deletion'}
        description={translate('SMART_ENERGY.SCENARIO.DELETE_DESCRIPTION')}
        onAnswer={(isConfirmed) => {
          // The question closes on either answer, and only a confirmed one goes on to delete.
          setAsked(undefined);
          if (!isConfirmed) return;
          // Reset to the initial values: there are no unsaved changes to ask about after deleting.
          dispatch(actions.setUpsertPayload({ ...address, body: initial }));
          submit(actions.deleteInverterAppliancePresets(address), closePage);
        }}
      />
    </>
  );
}

/** One program of a washer, dryer or dishwasher, which the inverter starts when the sun shines. */
export function SmartScenarioScheduleScreen() {
  const appliance = useApplianceRecord(useKuvRoute<'SmartScenarioSchedule'>().params.applianceMacAddress);
  const inverterMacAddress = useAppSelector((state) => getInverter(state)?.macAddress);
  const dispatch = useAppDispatch();
  const reading = useAppSelector(selectors.getPresetsReading);
  // Saving is only possible once the present scenario has been read, as it would otherwise be overwritten unseen.
  const presets = useAppSelector(selectors.getInverterPresets);
  // The list known at the first render. It is compared by identity, so a reply with equal content
  // still counts as a new reading if it is a new list.
  const [presetsBefore] = useState(presets);
  useEffect(() => {
    // Asks again if the inverter changes. Without an inverter nothing is requested, and the page
    // below shows its empty state.
    if (inverterMacAddress) dispatch(actions.retrieveInverterPresets({ inverterMacAddress }));
  }, [dispatch, inverterMacAddress]);

  // The key mounts the form anew for another appliance. Its stored scenario and initial values are
  // fixed on the first render and would otherwise remain those of the previous appliance.
  if (appliance && inverterMacAddress && presets !== presetsBefore)
    return <ScenarioOf key={appliance.macAddress} appliance={appliance} inverterMacAddress={inverterMacAddress} />;
  // Without an appliance or inverter the page is empty, whatever the reading says. Otherwise it
  // loads until a new list arrives, or shows the failure, from which a retry sends the same
  // request again.
  return (
    <PageFrame
      title={translate('SMART_ENERGY.SCENARIO.TITLE')}
      status={appliance && inverterMacAddress ? (reading === 'failed' ? 'failed' : 'loading') : 'empty'}
      onRetry={() => inverterMacAddress && dispatch(actions.retrieveInverterPresets({ inverterMacAddress }))}
      emptyState={{ illustrationName: 'SMART_GRID_HOME', title: translate('SMART_ENERGY.SCENARIO.NO_INVERTER') }}
    />
  );
}
