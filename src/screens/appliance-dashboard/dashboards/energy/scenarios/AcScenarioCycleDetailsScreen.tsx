/*
 * Edits the inverter's scenario for one air conditioner as a draft and sends it as a whole. The
 * stored scenario from useScenario is turned into form values, the rows and the two drawers change
 * only that draft, and saving turns it back into a request body. If the active scenario collides
 * with a running unit or a scheduled program, the save first goes through the conflict modal. The
 * leave guard watches the draft and has to be told about a successful save before the screen
 * navigates away.
 */
import { useState } from 'react';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { useDraft } from '@/_shared/blocks/draft-page/useDraft';
import { ChoiceDrawer } from '@/_shared/blocks/option-drawer/ChoiceDrawer';
import { slotText } from '@/_shared/blocks/schedule/model/timeSlots';
import { SlotDrawer } from '@/_shared/blocks/schedule/SlotDrawer';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PagePicture } from '@/_shared/design-system/components/page/PagePicture';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { showDashboard } from '@/app/frame/navigation/showDashboard';
import { useApplianceRecord, type ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { getActiveApplianceCommands } from '@/appliances/state/activeAppliance';
import { rangeOf } from '@/scheduling/forms/model/StepDrawer';
import { programTitle } from '@/scheduling/forms/model/stepValues';
import { phoneZoneRow } from '@/scheduling/forms/phoneZoneRow';
import { useSchedulingConflict } from '@/scheduling/forms/useSchedulingConflict';
import { filterProgramsList } from '@/scheduling/model/programLists';
import { HolidayNote } from '@/scheduling/smart-energy/components/HolidayNote';
import { airConditionerSlice } from '@/scheduling/state/airConditionerSlice';
import { useScheduleChange } from '@/scheduling/useScheduleChange';
import { ProgramsNote } from '../../../components/ProgramsNote';
import { ProgramsTab } from '../../climate/air-conditioner/model/ProgramsTab';
import { getIsRunning } from '../../climate/air-conditioner/state/unitFacts';
import { formOfScenario, meetsSchedule, scenarioOfForm } from '../model/acScenario';
import { energySlice } from '../state/energySlice';
import { useAskBeforeLeaving } from './useAskBeforeLeaving';
import { useScenario } from './useScenario';

/**
 * Back leads to the schedules tab of the programs screen by name, whichever screen was open
 * before.
 */
const backToPrograms = () =>
  NavigationService.navigate(Screen.ApplianceDashboardWithTab, {
    screen: Screen.AirConditionerPrograms,
    tabView: ProgramsTab.schedules,
  });

/**
 * Needs a loaded appliance record, which the exported wrapper below ensures. That way the hooks
 * here can use the MAC address without checks.
 */
function ScenarioOf({ appliance }: { appliance: ApplianceRecord }) {
  const { macAddress, applianceTypeName } = appliance;
  const { inverterMacAddress, scenario, reading, readAgain } = useScenario(macAddress);
  const commands = useAppSelector(getActiveApplianceCommands);
  const isRunning = useAppSelector((state) => getIsRunning(state, macAddress));
  const { scheduledPrograms } = useAppSelector(airConditionerSlice.selectors.getACScheduledPrograms);
  const { submit, isSaving, outcome } = useScheduleChange();
  const { openSchedulingConflictModal } = useSchedulingConflict();
  // The draft holds form values and not the record itself: formOfScenario converts on the way in,
  // scenarioOfForm on the way out. It also has to cope with there being no scenario yet.
  const { values: form, change, isChanged } = useDraft(formOfScenario(scenario));
  const markSaved = useAskBeforeLeaving(isChanged);
  // One state for both drawers, so that at most one of them is open. Undefined means that both are
  // closed.
  const [drawer, setDrawer] = useState<'program' | 'hours'>();

  const programs = filterProgramsList(commands, false, appliance);
  // Gives undefined if the program is not in the filtered list, for instance while the commands
  // are not available. The callers need a fallback for that.
  const valuesOf = (name: string) => programs.find(({ programName }) => programName === name)?.parameters;
  // The limits come from the chosen program's own temperature parameter. Without a program or
  // commands there is no range, and the stepper is then hidden.
  const range = rangeOf(commands?.startProgram?.[form.programName]?.parameters?.tempSel);
  const hours = { start: form.timeStart, end: form.timeEnd };

  // Runs either straight from the save button or from the conflict modal, which receives it as a
  // callback.
  function send() {
    // The button is already hidden without an inverter, as the page status is then 'empty'. This
    // check also narrows the type for the request below.
    if (!inverterMacAddress) return;
    // The listed program's parameters come first. If the program is not listed, those of the
    // stored scenario are kept, so a change of hours alone does not drop them. The empty object is
    // for a scenario that has neither.
    const parameters = valuesOf(form.programName) ?? scenario?.command?.parameters ?? {};
    const body = scenarioOfForm(form, applianceTypeName, parameters);
    submit(energySlice.actions.createScenario({ inverterMacAddress, applianceMacAddress: macAddress, body }), () => {
      // Must come before the navigation. The draft still differs from the stored scenario at this
      // moment, so the leave guard would otherwise ask about changes that have just been saved.
      markSaved();
      showDashboard();
    });
  }
  // Only an active scenario can conflict. One that is switched off is sent without asking, even
  // while the unit runs or a schedule covers the same hours.
  const hasConflict = form.isActive && (isRunning || meetsSchedule(form, scheduledPrograms));
  // Without a program name the button is disabled and gives the reason. On a conflict, pressing it
  // hands send to the modal instead of calling it.
  const save = {
    label: translate('SMART_ENERGY.SCENARIO.SAVE'),
    isDisabled: !form.programName,
    disabledReason: translate('SCHEDULES.CHOOSE_PROGRAM'),
    isLoading: isSaving,
    onPress: hasConflict ? () => openSchedulingConflictModal(send) : send,
    testID: 'save',
  };

  // A scenario that is already in the store keeps the form on screen even if reading it again
  // fails. Without one, a reading of undefined gives 'loading' and any value other than 'read'
  // gives 'failed'. A finished reading without a scenario shows the form for a new one.
  const unread = reading === 'read' || scenario ? undefined : reading ? 'failed' : 'loading';
  // Without an inverter useScenario sends no request, so the reading could stay at 'loading' for
  // good. The missing inverter therefore takes precedence and shows the empty state, which has no
  // save button.
  const status = inverterMacAddress ? unread : 'empty';
  return (
    <>
      <PageFrame
        title={translate('AC.CYCLE_DETAILS.HEADER_TITLE')}
        subtitle={status ? undefined : translate('SMART_ENERGY.SCENARIO.AC_DESCRIPTION')}
        onBack={backToPrograms}
        status={status}
        onRetry={readAgain}
        emptyState={{ illustrationName: 'SMART_GRID_HOME', title: translate('SMART_ENERGY.SCENARIO.NO_INVERTER') }}
        buttons={status ? undefined : { buttonPrimary: save }}
      >
        <NotSavedNote outcome={outcome} />
        {!commands && <ProgramsNote macAddress={macAddress} />}
        {form.isActive && <HolidayNote {...appliance} />}
        <PagePicture name="smart-energy-cooling" />
        <List.Item>
          <Item.Semantic
            title={translate('SMART_ENERGY.SCENARIO.TITLE')}
            leadingIcon={{ iconMonochromeName: 'icon.cross.sun' }}
            interactionType="toggle"
            isSelected={form.isActive}
            onPress={() => change({ isActive: !form.isActive })}
          />
          <Item.Semantic
            title={translate('RVC.SCHEDULE.PROGRAM')}
            description={programTitle(form.programName) || translate('AC.PROGRAM_SCHEDULE.SELECT')}
            leadingIcon={{ iconMonochromeName: 'icon.cross.power-settings' }}
            interactionType="navigation"
            onPress={() => setDrawer('program')}
            testID="scenario-program"
          />
          <Item.Stepper
            {...range}
            isVisible={!!range}
            title={translate('WH.SCHEDULE_PROGRAM.TEMPERATURE')}
            leadingIcon={{ iconMonochromeName: 'icon.cross.temperature' }}
            value={form.tempSel}
            unit="°C"
            onChange={(tempSel) => change({ tempSel })}
          />
          <Item.Semantic
            title={translate('SMART_ENERGY.SCENARIO.HOURS')}
            description={slotText(hours)}
            leadingIcon={{ iconMonochromeName: 'icon.cross.schedule' }}
            interactionType="navigation"
            onPress={() => setDrawer('hours')}
          />
          {phoneZoneRow({
            stored: scenario?.timezoneOffset,
            value: form.timezoneOffset,
            onChange: (timezoneOffset) => change({ timezoneOffset }),
          })}
        </List.Item>
      </PageFrame>
      <ChoiceDrawer
        isVisible={drawer === 'program'}
        title={translate('RVC.SCHEDULE.PROGRAM')}
        choices={programs.map(({ programName }) => ({ value: programName, label: translate(programName) }))}
        value={form.programName}
        onConfirm={(programName) => {
          // Confirming the same program again keeps the temperature already set. Another program
          // brings its own: '24' becomes 24, while a missing value becomes NaN and then undefined.
          if (programName !== form.programName)
            change({ programName, tempSel: Number(valuesOf(programName)?.tempSel) || undefined });
        }}
        onClose={() => setDrawer(undefined)}
      />
      <SlotDrawer
        isVisible={drawer === 'hours'}
        title={translate('SMART_ENERGY.SCENARIO.HOURS')}
        value={hours}
        minuteStep={5}
        onConfirm={({ start, end }) => change({ timeStart: start, timeEnd: end })}
        onClose={() => setDrawer(undefined)}
      />
    </>
  );
}

/** The program and the hours of the inverter's scenario for the active air conditioner. */
export function AcScenarioCycleDetails() {
  const appliance = useApplianceRecord();
  // The key remounts the form for another appliance, so the draft, the open drawer and the saved
  // mark of the previous one are not carried over. Without a record nothing is shown.
  return appliance && <ScenarioOf key={appliance.macAddress} appliance={appliance} />;
}
