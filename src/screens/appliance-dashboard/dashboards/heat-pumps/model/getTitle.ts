import { translate } from '@/app/core/translate';

/** The name that somebody has given the room, else its thermostat's number. */
export const getTitle = (roomName: string | undefined, number: string | number) =>
  roomName?.trim() || translate('ATW.THERMOSTATS.NUMBERED', { number });
