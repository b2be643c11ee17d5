/*
 * Asks two questions that depend on the time of day. At night a dishwasher's program may be
 * swapped for the silent one; by day the night option may be switched off. Both return a new start
 * if the person accepts the change. Closing either dialog cancels the start, while a hidden dialog
 * keeps the choice as it was.
 */
import { hoursAndMinutes } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { isTD } from '@/appliances/model/ApplianceType';
import { CANCEL, type StartQuestion } from '@/appliances/start/askInTurn';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { silentCycleExists, SpecialProgramsDW } from '@/programs/detail/model/programKinds';
import { commandToSend } from '@/programs/engine/model/draft/commandToSend';
import { openDraft } from '@/programs/engine/model/draft/openDraft';
import { figuresOf } from '@/programs/engine/model/draft/readDraft';
import { getGoodnightOptionOf } from '@/screens/appliance-dashboard/dashboards/laundry/goodnight/goodnightThunks';
import {
  isNight,
  nightValues,
  restsAtNight,
} from '@/screens/appliance-dashboard/dashboards/laundry/goodnight/model/night';
import { ask, textsAt } from '../ask';
import { withValues, type ProgramStart } from '../model/ProgramStart';
import { subjectOf, type Subject } from '../subjectOf';

/** Shorter programs aren't replaced, as the silent program takes about four hours. */
const SHORT_MINUTES = 60;

/**
 * An unknown duration counts as 0 and so as short. The limit is exclusive: a program of 60 minutes
 * is left alone, one of 61 can be replaced. The last check keeps the silent program from being
 * offered in place of itself.
 */
const isSilentCycleModalVisible = ({ machine, isCare, minutes = 0 }: Subject, programName: string) =>
  !isCare &&
  !!silentCycleExists(machine.commands) &&
  isNight() &&
  minutes > SHORT_MINUTES &&
  programName !== SpecialProgramsDW.SILENT;

/** At night a dishwasher offers its silent program in place of the chosen one. */
export const showSilentCycleModal: StartQuestion<ProgramStart> = async (start, asking) => {
  const subject = subjectOf(start, asking);
  const { programName, origin } = start.selected.command;
  // The draft is opened only if the conditions hold. It's given just the name and the origin, so
  // the settings of the chosen program aren't passed on to the silent one.
  const silent =
    isSilentCycleModalVisible(subject, programName) &&
    openDraft(subject.machine, { command: { programName: SpecialProgramsDW.SILENT, origin } });
  if (!silent) return start;

  const answer = await ask(asking, {
    id: NotificationIds.WASH_ID.START_SILENT_CYCLE,
    ...textsAt('START.SILENT_CYCLE', {
      silent: translate(SpecialProgramsDW.SILENT),
      chosen: translate(programName),
      duration: hoursAndMinutes(figuresOf(subject.machine, silent).minutes ?? 0),
    }),
    illustrationName: 'NIGHT_WEATHER',
    buttons: { silent: 'START.SILENT_CYCLE.TAKE', goOn: 'START.SILENT_CYCLE.KEEP' },
    canBeHidden: true,
    after: 500,
  });
  if (answer === 'closed') return CANCEL;
  // `minutes` belonged to the replaced program. Clearing it lets the duration be computed from the
  // new command; otherwise later questions would estimate the end from the old one.
  return answer === 'silent'
    ? { ...start, selected: commandToSend(subject.machine, silent), minutes: undefined }
    : start;
};

/** Asks about the night option during the day, when it was probably left on by mistake. */
export const showDayNightModal: StartQuestion<ProgramStart> = async (start, asking) => {
  const { state, type, values } = subjectOf(start, asking);
  // Here the night is judged by this appliance's goodnight option, whereas the silent program's
  // check calls `isNight` without one.
  if (isTD(type) || !restsAtNight(values) || isNight(getGoodnightOptionOf(state, asking.macAddress))) return start;

  const answer = await ask(asking, {
    id: NotificationIds.WASH_ID.START_NIGHT_DAY,
    ...textsAt('START.NIGHT_DAY'),
    illustrationName: 'SUNNY',
    buttons: { runThrough: 'GOODNIGHT.RUN_THROUGH', goOn: 'START.NIGHT_DAY.KEEP' },
    canBeHidden: true,
  });
  if (answer === 'closed') return CANCEL;
  return answer === 'runThrough' ? withValues(start, nightValues(values, false)) : start;
};
