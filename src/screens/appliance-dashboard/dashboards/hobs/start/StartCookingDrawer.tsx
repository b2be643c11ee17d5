/*
 * Holds the choices made just before a start, the coil and the notification, and turns them into a
 * start request. The selected coil and the needs go to useStartObstacle, whose text disables the
 * confirm button of the CoilSelectionDrawer. Confirming passes the program, coil and alarm flag to
 * useStartOnCoil, then closes the drawer.
 */
import { useState } from 'react';
import { Item } from '@/_shared/design-system/components/items/Item';
import { hoursAndMinutes } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import { useCallText } from '@/app/frame/permissions/useCallText';
import type { CoilStart } from '../hobPayload';
import { programText, programTitle } from '../hobTexts';
import { needsOf } from '../model/coilObstacle';
import { cooksWithProbe, type HobProgram } from '../model/HobProgram';
import { getSumOfAllDurationPhase, isOpenEnded, phasesOf } from '../model/phases';
import { takesCoil } from '../model/zoneAddress';
import { useHob } from '../state/useHob';
import { CoilSelectionDrawer } from './CoilSelectionDrawer';
import { OnlyNearby } from './OnlyNearby';
import { useStartObstacle } from './useStartObstacle';
import { useStartOnCoil, type StartOptions } from './useStartOnCoil';

/**
 * Includes StartOptions because the props are handed to useStartOnCoil as a whole.
 */
interface StartCookingDrawerProps extends StartOptions, Pick<CoilStart, 'context'> {
  program: HobProgram | undefined;
  /** Replaces the program's name. */
  title?: string;
  isVisible: boolean;
  setVisibleDrawer: (isVisible: boolean) => void;
  preSelectedCoil?: number;
}

/**
 * Both pairs of texts get the program's total time. WHEN_DONE is for programs whose end isn't
 * fixed by that time.
 */
const BY_THE_CLOCK = { on: 'IH.START.ALARM_ON', off: 'IH.START.ALARM_OFF' };
const WHEN_DONE = { on: 'IH.START.ALARM_ON_WHEN_DONE', off: 'IH.START.ALARM_OFF_WHEN_DONE' };

/** The last step before a start: selects the coil, and whether to get a notification at the end. */
export function StartCookingDrawer(props: StartCookingDrawerProps) {
  const { program, isVisible, setVisibleDrawer, preSelectedCoil, hasProbeSelected, context } = props;
  const hob = useHob();
  const [pressed, setPressed] = useState<number>();
  // close() doesn't reset this, so the choice is kept while the drawer stays mounted.
  const [hasAlarm, setHasAlarm] = useState(true);
  // A press takes precedence over the preselected coil: with 2 preselected and 3 pressed it's 3,
  // and after close() it's 2 again. If the hob chooses the zone itself, it stays undefined even
  // with a preselection.
  const selectedCoil = takesCoil(program?.parameters ?? {}, hob) ? (pressed ?? preSelectedCoil) : undefined;
  // A false or missing hasProbeSelected adds no key, so it can't overwrite what the program itself
  // needs.
  const needs = { ...needsOf(program), ...(hasProbeSelected && { hasProbeSelected }) };
  const obstacle = useStartObstacle(program, selectedCoil, needs);
  const { start, isStarting } = useStartOnCoil(props);
  const minutes = getSumOfAllDurationPhase(program?.parameters);
  const endsByItself = isOpenEnded(phasesOf(program?.parameters)) || cooksWithProbe(program);
  const alarmTexts = endsByItself ? WHEN_DONE : BY_THE_CLOCK;
  const time = hoursAndMinutes(minutes);
  const callText = useCallText();

  function close() {
    setPressed(undefined);
    setVisibleDrawer(false);
  }
  // The request is built from this render's selectedCoil, so clearing the pressed coil in close()
  // doesn't affect it.
  function startCooking() {
    if (!program) return;
    start({
      program,
      coil: selectedCoil,
      ancillaries: { alarm: hasAlarm ? '1' : '0' },
      context: { originScreen: AnalyticsScreen.PROGRAMS, ...context },
    });
    close();
  }

  return (
    <CoilSelectionDrawer
      {...{ program, needs, selectedCoil, obstacle, isStarting }}
      visible={isVisible}
      titleHeader={props.title ?? (program ? programTitle(program) : translate('IH.COMMON.COIL_TITLE'))}
      description={program && programText(program)}
      onCoilPressed={setPressed}
      onStartProgram={startCooking}
      closeModal={close}
    >
      <Item.Semantic
        isVisible={minutes > 0}
        title={translate('IH.START.ALARM')}
        description={hasAlarm ? callText(translate(alarmTexts.on, { time })) : translate(alarmTexts.off, { time })}
        leadingIcon={{ iconMonochromeName: 'icon.cross.notifications' }}
        interactionType="toggle"
        isSelected={hasAlarm}
        onPress={() => setHasAlarm(!hasAlarm)}
        testID="alarm"
      />
      <OnlyNearby />
    </CoilSelectionDrawer>
  );
}
