import { View } from 'react-native';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { CommandQuestion } from '../../../components/CommandQuestion';
import { useCatalogueStatus } from '../../../components/useCatalogueStatus';
import { heatPumpModes, modeOf } from '../model/heatPumpModes';
import { modeIcon } from '../model/modeIcons';
import { ReachNotice } from '../ReachNotice';
import { withMode } from '../schedules/model/globalSchedule';
import { airToWaterSlice } from '../state/airToWaterSlice';
import { AtwModeOptionsList } from './AtwModeOptionsList';
import { SchedulesQuestion } from './SchedulesQuestion';
import { useRunningMode } from './useRunningMode';

const off = {
  mode: 'OFF',
  title: 'ATW.MODES.OFF',
  description: 'ATW.MODES.OFF_DESCRIPTION',
  icon: 'icon.cross.power-settings',
} as const;

interface ModeChoice {
  /** A value of `machMode`, or "OFF". */
  value: string | undefined;
  /** The heat pump hasn't confirmed it yet. */
  isWaiting?: boolean;
  canBeOff?: boolean;
  choose: (mode: string) => void;
}

/** The modes that this heat pump supports. */
function ModeList({ value, isWaiting, canBeOff, choose }: ModeChoice) {
  const programs = useAppSelector(getStartProgram);
  const modes = heatPumpModes
    .filter(({ programName }) => programs?.[programName])
    .map(({ machMode, ...texts }) => ({ ...texts, mode: machMode, icon: modeIcon(machMode) }));
  return (
    <View role="radiogroup">
      <List.Item>
        {[...modes, ...(canBeOff ? [off] : [])].map(({ mode, title, description, icon }) => (
          <Item.Select
            key={mode}
            interactionType="radio"
            title={translate(title)}
            description={translate(isWaiting && mode === value ? 'ATW.MODES.WAITING' : description)}
            leadingIcon={{ iconMonochromeName: icon }}
            isSelected={mode === value}
            onPress={() => choose(mode)}
          />
        ))}
      </List.Item>
    </View>
  );
}

function RunningMode() {
  const { question, schedules, answer, outcome, ...choice } = useRunningMode();
  return (
    <>
      <ReachNotice />
      <NotSavedNote outcome={outcome} />
      <ModeList {...choice} canBeOff />
      <AtwModeOptionsList />
      {question === 'SCHEDULES' && <SchedulesQuestion schedules={schedules} onAnswer={answer} />}
      {question && question !== 'SCHEDULES' && (
        <CommandQuestion
          texts={`ATW.MODES.${question}`}
          isHarmless
          confirmTestID="confirm-mode"
          onConfirm={() => answer(true)}
          onClose={() => answer(false)}
        />
      )}
    </>
  );
}

/** Stores the mode in the draft of the global schedule, and returns to the editor. */
function ModeOfSchedule() {
  const dispatch = useAppDispatch();
  const draft = useAppSelector(airToWaterSlice.selectors.getScheduleGlobalMode);
  function choose(machMode: string) {
    const changed = withMode(draft, machMode, modeOf(machMode)?.programName);
    dispatch(airToWaterSlice.actions.storeScheduleGlobalMode(changed));
    NavigationService.goBack();
  }
  return <ModeList value={draft?.command?.machMode} choose={choose} />;
}

/** Selects the heat pump's current mode, or the mode for a schedule. */
export function HeatPumpModes() {
  const { isFromSchedule } = useKuvRoute<'HeatPumpModes'>().params;
  const missing = useCatalogueStatus();
  if (!useAppSelector(getStartProgram)) return <PageFrame {...missing} />;
  return <PageFrame>{isFromSchedule ? <ModeOfSchedule /> : <RunningMode />}</PageFrame>;
}
