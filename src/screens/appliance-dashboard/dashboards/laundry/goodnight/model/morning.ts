import { HOUR_MS } from '@/app/core/durations';
import type { Appliance } from '@/appliances/model/Appliance';
import { isWD, isWM } from '@/appliances/model/ApplianceType';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { unitValue } from '@/appliances/model/laundryStatus';
import type { Phase } from '@/appliances/model/phases/Phase';
import type { GoodnightOption } from '@/services/configuration/model/Configuration';
import { isApplianceConnected } from '../../model/isRcOn';
import { isNight } from './night';

export const REMIND_AFTER_MS = 30 * 60 * 1000;

type Command = Pick<CommandPayload, 'commandName' | 'applianceType' | 'parameters'>;

export const isGoodnightCommand = ({ commandName, applianceType, parameters }: Command) =>
  (isWM(applianceType) || isWD(applianceType)) &&
  ((commandName === 'startProgram' && parameters.goodNight === '1') || parameters.nightWashStatus === '1');

export interface Morning {
  appliance: Appliance;
  phase: Phase | undefined;
  option: GoodnightOption | undefined;
}

const wantsToBeAsked = (option: GoodnightOption = {}, now: Date) =>
  !option.userChoseInTheMorning ||
  (option.whatUserChose === 'remind' && now.getTime() - Date.parse(option.whenUserChose ?? '') >= REMIND_AFTER_MS);

/** Whether the phone is still to remind once more, as somebody has put off the question. */
export const isPutOff = (option: GoodnightOption | undefined, now = new Date()) =>
  now.getTime() - Date.parse(option?.whenUserChose ?? '') < REMIND_AFTER_MS + HOUR_MS;

/**
 * Whether to ask if a paused wash should continue. Only if the appliance can be controlled, as the answer would have no
 * effect otherwise. The general night option may be off, as a program also has a switch of its own.
 */
export const isResumeDue = ({ appliance, phase, option }: Morning, now = new Date()) =>
  phase === 'GNPAUSE' &&
  isApplianceConnected(appliance.connectionStatus) &&
  unitValue(appliance, 'remoteCtrValid') === '1' &&
  !option?.isIgnoredByUser &&
  !isNight(option, now) &&
  wantsToBeAsked(option, now);
