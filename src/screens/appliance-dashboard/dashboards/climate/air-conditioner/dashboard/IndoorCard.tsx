/*
 * Shows one program on a card: that of a coming scenario if there is one, otherwise the program
 * chosen for the unit. The second case combines the program with the energy plan, the schedules of
 * group and unit, and the running state to decide the subtitle, the buttons and what the detail
 * screen receives. The present minute goes into the lookups, so a schedule can move on while the
 * card is open. Until programs are known or one is chosen, a note or an empty state replaces the
 * card.
 */
import { Button } from '@/_shared/design-system/components/button/Button';
import { nearDayText, timeOfDay, timeText } from '@/app/core/dates';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { getAssetByKey } from '@/app/frame/utils/model/getAssetByKey';
import { useIsSending } from '@/appliances/hooks/useIsSending';
import { useSetting } from '@/appliances/hooks/useSetting';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { scenarioProgramName } from '@/scheduling/model/programLists';
import { airConditionerSlice } from '@/scheduling/state/airConditionerSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { ruleText } from '../../../energy/model/ruleText';
import { ProgramsNote } from '../../../../components/ProgramsNote';
import { startAirConditioner } from '../airConditionerPower';
import { AirConditionerCard } from '../components/AirConditionerCard';
import { favouriteNameOf, selectionOf } from '../model/AcProgram';
import { getFrequencyText, nextStartOf } from '../model/acSchedules';
import { isAtWork } from '../model/acState';
import type { AcValues } from '../model/AcValues';
import { cardItemsOf, type CardItem } from '../model/cardValues';
import { programIconOf } from '../model/programIcons';
import { getComingScenario, getNextGroupSchedule, getNextSchedule } from '../state/acFacts';
import { getIsRunning } from '../state/unitFacts';
import { useShownProgram } from './useShownProgram';
import { useAcUnit } from '../useAcUnit';
import type { AcStateProps } from '../model/acStates';
import { EmptyAcDashboard } from './EmptyAcDashboard';

/**
 * Missing values become empty strings, and missing parameters give four empty items, so a scenario
 * card always has the same rows.
 */
const scenarioItems = (values: AcValues = {}): CardItem[] => [
  { name: 'TEMPERATURE', val: values.tempSel ?? '' },
  { name: 'WIND_SPEED', val: values.windSpeed ?? '' },
  { name: 'HORIZONTAL_SWING', val: values.windDirectionHorizontal ?? '' },
  { name: 'VERTICAL_SWING', val: values.windDirectionVertical ?? '' },
];

/** The unit's current, next or last program. */
export function IndoorCard(unit: AcStateProps) {
  const now = new Date(usePresentMinute());
  const scenario = useAppSelector((store) => getComingScenario(store, unit.macAddress, now));
  // A separate component, so its many hooks can be skipped here without changing the order of the
  // hooks in this one.
  if (!scenario) return <ProgramOfUnit {...unit} />;
  // A scenario may lack a command. If the program list has no title for the name, the name itself
  // is passed to the translation.
  const { programName = '', parameters } = scenario.command ?? {};
  return (
    <AirConditionerCard
      title={translate(scenarioProgramName(programName).title || programName)}
      subtitle={ruleText(scenario)}
      icon={programIconOf(programName)}
      data={scenarioItems(parameters)}
      editDisabled={false}
      showDetail={false}
    />
  );
}

function ProgramOfUnit({ macAddress, state }: AcStateProps) {
  const dispatch = useAppDispatch();
  const now = new Date(usePresentMinute());
  const unit = useAcUnit(macAddress);
  const programs = useAppSelector(getStartProgram);
  const program = useShownProgram(macAddress);
  const plan = useAppSelector((store) => configSlice.selectors.getSmartGridPlan(store, macAddress));
  const assets = useAppSelector(configSlice.selectors.getAssets);
  const isRunning = useAppSelector((store) => getIsRunning(store, macAddress));
  const ofGroup = useAppSelector((store) => getNextGroupSchedule(store, macAddress, now));
  const own = useAppSelector((store) => getNextSchedule(store, macAddress, now));
  const holiday = useAppSelector((store) => airConditionerSlice.selectors.getHolidayMode(store, macAddress));
  const isSending = useIsSending(macAddress);
  // True while a newly chosen temperature is still waiting.
  const isChanging = useSetting('tempSel', macAddress).state === 'waiting';

  const programName = program?.command?.programName;
  // Comes before the test for a chosen program, so missing programs aren't presented as a choice
  // the user has yet to make. The selection further down also needs the programs.
  if (!programs) return <ProgramsNote macAddress={macAddress} />;
  // Without a connection the button to the programs is disabled.
  if (!programName) return <EmptyAcDashboard canGoToPrograms={state !== 'NOT_CONNECTED'} />;

  // The first match wins: energy plan, unit at work, last program, next start. A plan is therefore
  // named even while the unit runs.
  function subtitle() {
    // The group's schedule goes before the unit's own, as it does in the flags below.
    const schedule = ofGroup ?? own;
    const start = schedule && nextStartOf(schedule, now, holiday);
    if (plan) return translate('AC.DASHBOARD.BY_ENERGY_PLAN');
    if (isAtWork(state)) return translate('BLOCKS.PROGRAMS.RUNNING');
    // A schedule may have no next start, and then the program is called the last one, as it is for
    // a unit that runs without counting as at work.
    if (!start || isRunning) return translate('AC.DASHBOARD.LAST_PROGRAM');
    const next = `${nearDayText(start, now)}, ${timeText(timeOfDay(start))}`;
    // The repetition is added for two or more days. With one day, the day and time of the next
    // start say enough.
    return (schedule.days?.length ?? 0) > 1 ? `${next} · ${getFrequencyText(schedule.frequency, schedule.days)}` : next;
  }
  // A plan counts even while the unit runs, but a schedule counts only while it doesn't.
  const isPlanned = !!plan || (!isRunning && !!(ofGroup ?? own));
  // The program is passed along only if it is planned and no command or temperature change is
  // under way. Otherwise the detail screen gets undefined.
  const detailPress = () =>
    NavigationService.navigate(Screen.AirConditionerProgramDetail, {
      command: isPlanned && !isSending && !isChanging ? program : undefined,
      fromDashboard: true,
      groupHasSchedule: !!ofGroup,
    });
  const editPlan = () =>
    NavigationService.navigate(Screen.EnergyOptimizedSchedule, {
      providerName: plan?.provider,
      assetPath: getAssetByKey('ENROLLMENT.COMMON.PAIRING_PROCEDURE_SLIDE_1', assets)?.assetPath,
      isEdit: true,
    });

  // The name of a favourite replaces the program's translated name and also marks the card as a
  // favourite.
  const { parameters, ecoMode } = selectionOf(program, programs);
  const favouriteName = favouriteNameOf(program);
  // The two buttons exclude each other: a plan offers editing, and starting again needs the READY
  // state and no plan.
  return (
    <AirConditionerCard
      title={favouriteName ?? translate(programName)}
      subtitle={subtitle()}
      icon={programIconOf(programName)}
      data={cardItemsOf(parameters, unit, ecoMode)}
      isFavorite={!!favouriteName}
      bluCard={isAtWork(state)}
      editDisabled={state === 'NOT_CONNECTED' || state === 'ERROR'}
      detailPress={detailPress}
    >
      {plan && (
        <Button.Action
          isFullWidth
          variant="secondary"
          label={translate('AC.DASHBOARD.EDIT_ENERGY_PLAN')}
          onPress={editPlan}
        />
      )}
      {!plan && state === 'READY' && (
        <Button.Action
          isFullWidth
          variant="secondary"
          label={translate('AC.DASHBOARD.START_AGAIN')}
          isLoading={isSending}
          onPress={() => dispatch(startAirConditioner(macAddress))}
          testID="start-again"
        />
      )}
    </AirConditionerCard>
  );
}
