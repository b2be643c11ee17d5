import type { Behaviours } from '../appliances/Behaviour';
import { isOn, switched } from '../appliances/usualBehaviours';

const stepped = (value: string | undefined, step: string, lowest: number, highest: number) =>
  String(Math.max(lowest, Math.min(highest, Number(value) + (Number(step) || 0))));

export const behaviours: Behaviours = {
  TV: {
    ...switched,
    obeys: ({ onOffToggle, volumeStep, channelStep, padKey: _a, menuKey: _b, searchText: _c, ...values }, status) => ({
      ...values,
      ...(onOffToggle && { onOffStatus: isOn(status.onOffStatus) ? '0' : '1' }),
      ...(volumeStep && { volume: stepped(status.volume, volumeStep, 0, 100) }),
      ...(channelStep && { channel: stepped(status.channel, channelStep, 1, 999) }),
    }),
  },
};
