import type { NamedValue } from './Appliance';

/** What stands on a TV's screen, as it reports it. */
export const TvApp = { NONE: 0, HOME: 1, NETFLIX: 2, YOUTUBE: 3, PRIME_VIDEO: 4, MATRIX: 5 } as const;
export type TvApp = keyof typeof TvApp;

export const PadCommand = { OK: 0, UP: 1, DOWN: 2, LEFT: 3, RIGHT: 4 } as const;
export type PadCommand = (typeof PadCommand)[keyof typeof PadCommand];

const steps = { INCREASE: 1, DECREASE: -1 };
export type TvStep = keyof typeof steps;

export type TvMenuKey = 'SOURCE' | 'MUTE' | 'MENU' | 'BACK';

export type TvKeyParameter =
  | 'onOffToggle'
  | 'volumeStep'
  | 'channelStep'
  | 'channel'
  | 'displayedApp'
  | 'padKey'
  | 'menuKey'
  | 'searchText';

const pair = (parName: TvKeyParameter, value: number | string): NamedValue => ({ parName, parValue: String(value) });

/**
 * The codes of the remote control's keys, which the local cloud's TV uses too. Only the power key has been tested with
 * a real TV.
 */
export const tvKeys = {
  power: () => pair('onOffToggle', 1),
  volume: (step: TvStep) => pair('volumeStep', steps[step]),
  channelStep: (step: TvStep) => pair('channelStep', steps[step]),
  channel: (typed: string) => pair('channel', typed),
  app: (app: TvApp) => pair('displayedApp', TvApp[app]),
  pad: (command: PadCommand) => pair('padKey', command),
  menu: (key: TvMenuKey) => pair('menuKey', key),
  search: (typed: string) => pair('searchText', typed),
};
