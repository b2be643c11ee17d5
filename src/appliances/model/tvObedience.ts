import { TvApp, type TvKeyParameter, type TvMenuKey } from './tvKeys';

type Status = Record<string, string>;

const LAST_CHANNEL = 999;

const [atHome, onChannel] = [TvApp.HOME, TvApp.NONE].map((app) => ({ displayedApp: String(app) }));

const stepped = (value: string | undefined, step: string, lowest: number, highest: number) =>
  String(Math.max(lowest, Math.min(highest, Number(value) + (Number(step) || 0))));

const menuKeys: Record<TvMenuKey, (status: Status) => Status> = {
  MUTE: ({ muteStatus }) => ({ muteStatus: muteStatus === '1' ? '0' : '1' }),
  SOURCE: () => ({ ...onChannel }),
  BACK: () => ({ ...atHome }),
  MENU: () => ({}),
};

/** The status that each key leads to. The arrow pad only acts on the TV's own screen, so it changes none. */
const keys: Record<TvKeyParameter, (value: string, status: Status) => Status> = {
  onOffToggle: (_, { onOffStatus }) => ({ onOffStatus: onOffStatus === '0' ? '1' : '0' }),
  volumeStep: (step, { volume }) => ({ volume: stepped(volume, step, 0, 100), muteStatus: '0' }),
  channelStep: (step, { channel }) => ({ ...onChannel, channel: stepped(channel, step, 1, LAST_CHANNEL) }),
  channel: (typed) =>
    Number(typed) >= 1 && Number(typed) <= LAST_CHANNEL ? { ...onChannel, channel: String(Number(typed)) } : {},
  displayedApp: (displayedApp) => ({ displayedApp }),
  menuKey: (key, status) => menuKeys[key as TvMenuKey]?.(status) ?? {},
  padKey: () => ({}),
  searchText: () => ({ ...atHome }),
};

/** The values that a simulated TV reports after a key or a setting. In standby only the power key works. */
export function obeyAsTv(parameters: Readonly<Status>, status: Readonly<Status>): Status {
  const changes: Status = {};
  for (const [name, value] of Object.entries(parameters)) {
    const key = Object.hasOwn(keys, name) ? keys[name as TvKeyParameter] : undefined;
    const isDeaf = key && name !== 'onOffToggle' && status.onOffStatus === '0';
    if (!isDeaf) Object.assign(changes, key ? key(value, status) : { [name]: value });
  }
  return changes;
}
