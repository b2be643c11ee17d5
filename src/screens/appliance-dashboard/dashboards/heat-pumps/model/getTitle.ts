import { translate } from '@/app/core/translate';

/** The room's own name, or else its thermostat's number. */
export const getTitle = (roomName: string | undefined, number: string | number) =>
  roomName?.trim() || translate('ATW.THERMOSTATS.NUMBERED', { number });
