import type { Observable } from 'rxjs';
import type { DemoMessage } from '@/appliances/live/model/MqttEvent';
import type { ApplianceType } from '@/appliances/model/ApplianceType';
import { cookOnZone, obey, pressTvKey, restAt, returnToDock, runAromaSession, runDelay, startClimate } from './changes';
import { baking, boiling, drying, preparing, washing, type Cycle } from './cycles';
import type { DemoRun, Values } from './DemoRun';
import { startCycle } from './playCycle';

type Simulate = (run: DemoRun) => Observable<DemoMessage>;

/** How the appliances of a family answer commands. */
export interface DemoFamily {
  /** The name in the log. */
  name: string;
  start: Simulate;
  /** Programs that run down, and can be paused. */
  cycle?: Cycle;
  /** The simulation of a stop, for families without a cycle. Without it a stop has no effect. */
  stop?: Simulate;
  /** The simulation that a setting starts, replacing the running one; undefined if the setting only changes values. */
  setGoing?: (parameters: Values) => Simulate | undefined;
  /** How it reports a setting, if not as it was sent. */
  obeys?: Simulate;
  /** A second start doesn't replace the first one. */
  startsSideBySide?: boolean;
}

const cycling = (name: string, cycle: Cycle): DemoFamily => ({ name, cycle, start: startCycle(cycle) });
const obeying = (name: string, stop?: string): DemoFamily => ({
  name,
  start: obey,
  stop: stop ? restAt(stop) : undefined,
});

const laundry = cycling('startWashProgram', washing);
const dryer = cycling('startDryProgram', drying);
const kitchen = cycling('startKitchenProgram', preparing);
const switched = obeying('startProgram', 'onOffStatus=0');
const cold = obeying('startProgram', 'quickModeZ1=0 quickModeZ2=0 intelligenceMode=0 holidayMode=0');

const hood: DemoFamily = {
  ...obeying('startHoodProgram'),
  setGoing({ delayTimeStatus, windSpeed }) {
    if (windSpeed === '0') return restAt('windSpeed=0 delayTimeStatus=0');
    if (delayTimeStatus === '1') return runDelay;
    return delayTimeStatus === '0' ? obey : undefined;
  },
};

const purifier: DemoFamily = {
  ...switched,
  setGoing({ onOffStatus, aromaStatus }) {
    if (onOffStatus === '0') return restAt('onOffStatus=0 aromaStatus=0 humidificationStatus=0');
    if (!aromaStatus) return undefined;
    return aromaStatus === '0' ? obey : runAromaSession;
  },
};

const families: Partial<Record<ApplianceType, DemoFamily>> = {
  WD: laundry,
  WM: laundry,
  NC: laundry,
  DW: laundry,
  LC: laundry,
  TD: dryer,
  OV: cycling('startOvProgram', baking),
  IH: { name: 'startHobProgram', start: cookOnZone, startsSideBySide: true },
  HO: hood,
  WC: { ...obeying('startWcProgram'), startsSideBySide: true },
  AC: {
    name: 'startAcProgram',
    start: startClimate,
    stop: restAt('onOffStatus=0 selfCleaningStatus=0 selfCleaning56Status=0 healthMode=0 silentSleepStatus=0'),
  },
  MW: kitchen,
  TO: kitchen,
  KT: cycling('startKitchenProgram', boiling),
  BL: kitchen,
  AF: kitchen,
  REF: cold,
  FRE: cold,
  RVC: {
    ...obeying('startProgram', 'machMode=0 returnToBase=0'),
    setGoing: ({ returnToBase }) => (returnToBase === '1' ? returnToDock : returnToBase === '0' ? obey : undefined),
  },
  TV: { ...switched, obeys: pressTvKey },
  AP: purifier,
  AW: switched,
  WH: switched,
  HW: switched,
};

export function familyOf({ applianceTypeName: type, unitName }: DemoRun['appliance']): DemoFamily | undefined {
  return type === 'LC' && unitName === 'TD' ? dryer : families[type as ApplianceType];
}
