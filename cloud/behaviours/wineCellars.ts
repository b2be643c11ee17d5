import type { Behaviour, Behaviours } from '../appliances/Behaviour';
import { switched, towards } from '../appliances/usualBehaviours';

/** Cellars have codes for their special programs, but only report these. */
const STANDARD = ['1', '2', '3'];

const cellar = {
  ...switched,
  /** A program for the lower zone doesn't change the upper one. */
  reports(values, sent) {
    const reported = Object.entries(sent.prCodeZ2 ? sent : values);
    return Object.fromEntries(
      reported.filter(([name, value]) => !name.startsWith('prCode') || STANDARD.includes(value)),
    );
  },
  drifts: (status) => towards(status, 0.5, { temp: status.tempSel, tempZ2: status.tempSelZ2 }),
} satisfies Behaviour;

/** Reports that it's off while it cools. */
const modest: Behaviour = {
  ...cellar,
  reports: (values, sent) => ({ ...cellar.reports(values, sent), onOffStatus: '0' }),
  drifts: (status) => ({ ...cellar.drifts(status), onOffStatus: '0' }),
  isRestless: true,
};

export const behaviours: Behaviours = { WC: cellar, 'WC-rank8': modest, 'WC-kivra9': modest };
