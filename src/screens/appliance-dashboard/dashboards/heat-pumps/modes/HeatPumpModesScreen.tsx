/*
 * Draws a radio list of modes that serves two purposes: changing the running mode, or picking the
 * mode for a schedule's draft. The route's `isFromSchedule` decides which hook supplies the
 * selected value and the `choose` callback; the list itself sends and stores nothing. For the
 * running mode, the hook may hold a choice back behind a question, which appears below the list
 * and is answered through the same hook. Until the start program is in the store, a page with the
 * catalogue's status stands in for all of this.
 */
import { View } from 'react-native';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { CommandQuestion } from '../../../components/CommandQuestion';
import { useCatalogueStatus } from '../../../components/useCatalogueStatus';
import { heatPumpModes } from '../model/heatPumpModes';
import { modeIcon } from '../model/modeIcons';
import { ReachNotice } from '../ReachNotice';
import { AtwModeOptionsList } from './AtwModeOptionsList';
import { SchedulesQuestion } from './SchedulesQuestion';
import { useModeOfSchedule } from './useModeOfSchedule';
import { useRunningMode } from './useRunningMode';

interface ModeChoice {
  /** A value of `machMode`, or "OFF". */
  value: string | undefined;
  /** The heat pump hasn't confirmed it yet. */
  isWaiting?: boolean;
  /**
   * Adds the OFF row. The list for a schedule leaves it out.
   */
  canBeOff?: boolean;
  choose: (mode: string) => void;
}

/**
 * Has the same fields as a mapped entry of `heatPumpModes`, so that one loop can draw both. Its
 * mode has to stay equal to the 'OFF' that `useRunningMode` returns as value and checks in
 * `choose`.
 */
const off = {
  mode: 'OFF',
  title: 'ATW.MODES.OFF',
  description: 'ATW.MODES.OFF_DESCRIPTION',
  icon: 'icon.cross.power-settings',
} as const;

/** The modes that this heat pump supports. */
function ModeList({ value, isWaiting, canBeOff, choose }: ModeChoice) {
  const programs = useAppSelector(getStartProgram);
  // A mode is listed only if the start program has an entry under its `programName`.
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
  // What remains in `choice` is the value, the waiting state and `choose`. One answer can lead
  // straight to another question, so the dialog has the question as its key and is mounted anew.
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
          key={question}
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

const ModeOfSchedule = () => <ModeList {...useModeOfSchedule()} />;

/** Selects the heat pump's current mode, or the mode for a schedule. */
export function HeatPumpModes() {
  const { isFromSchedule } = useKuvRoute<'HeatPumpModes'>().params;
  // Called before the early return, because hooks must run in the same order on each render.
  const missing = useCatalogueStatus();
  if (!useAppSelector(getStartProgram)) return <PageFrame {...missing} />;
  return <PageFrame>{isFromSchedule ? <ModeOfSchedule /> : <RunningMode />}</PageFrame>;
}
