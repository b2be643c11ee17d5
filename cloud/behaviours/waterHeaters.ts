import type { Behaviour, Behaviours } from '../appliances/Behaviour';
import { isOn, steady, switched, towards } from '../appliances/usualBehaviours';

const heating: Behaviour = {
  ...switched,
  drifts: (status) => (isOn(status.onOffStatus) ? towards(status, 1, { temp: status.tempSel }) : {}),
};

export const behaviours: Behaviours = {
  WH: heating,
  HW: heating,
  /** An inverter that says nothing for a while counts as offline. The grid's voltage always gives it something to say. */
  IN: {
    ...steady,
    isRestless: true,
    drifts: ({ gridPhase1Voltage }) => ({ gridPhase1Voltage: gridPhase1Voltage === '231' ? '230' : '231' }),
  },
};
