import type { DemoMessage } from '@/appliances/live/model/MqttEvent';
import { readValues } from '../../catalogue/readValues';
import type { DemoRun, Values } from './DemoRun';
import { activityRecord, statusChange } from './messages';

/** How long a program takes that is started in the demo. */
export const DEMO_MINUTES = 10;
/** In the demo a minute takes a second. */
export const DEMO_MINUTE_MS = 1000;

/** A kind of program that runs down and ends. */
export interface Cycle {
  /** The type code in the cycle's messages, if it isn't the appliance's own. */
  typeCode?: string;
  /** The messages at the start, one per step. */
  opening(run: DemoRun): (() => DemoMessage)[];
  /** Further values to report each minute, besides the remaining time. */
  tick?(run: DemoRun, minutesLeft: number): Values;
  /** Whether it ends before its time. */
  isDone?(run: DemoRun, minutesLeft: number): boolean;
}

/** Times and probe values are simulated, so the command's values for them are ignored. */
const ownCourse = new Set(['delayTime', 'remainingTimeMM', 'zoneEmployedProbe1', 'tempSelEmployedProbe1']);

/** The values reported at a start: the defaults, overwritten by those of the command. */
const begun = ({ parameters, minutes }: DemoRun, usual: string): Values => ({
  ...readValues(usual),
  ...Object.fromEntries(Object.entries(parameters).filter(([name]) => !ownCourse.has(name))),
  remainingTimeMM: String(minutes),
  delayTime: '0',
});

export const washing: Cycle = {
  typeCode: 'WM',
  opening: (run) => [
    () =>
      activityRecord(
        run,
        '8653',
        `prPosition=17 prCode=49 temp=30 spinSpeed=1000 delayTime=0 acquaplus=0 dirtyLevel=0 goodNight=0 steamLevel=0
        anticrease=0 prewash=0 extraRinse1=0 extraRinse2=0 extraRinse3=0 dryLevel=1 extraDose=0 hygiene=0 lang=1
        disTestOn=0 opt9=0 dryTime=0 remainingTimeMM=10 remoteCtrValid=1 energyLabel=4 dryType=S
        liquidDetergentDose=1 loadCapacity=1 programType=W steamType=S addDishStatus=1`,
        'WM',
      ),
    () =>
      statusChange(
        run,
        '8654',
        begun(run, 'machMode=2 prPosition=18 prCode=4 dirtyLevel=0 temp=40 spinSpeed=1000 t0W=0 apsFreq=60359'),
        'WM',
      ),
    () => statusChange(run, '8661', { prPhase: '2', addDishStatus: '1' }, 'WM'),
  ],
  tick: () => ({ addDishStatus: '0' }),
};

export const drying: Cycle = {
  typeCode: 'TD',
  opening: (run) => [
    () =>
      activityRecord(
        run,
        '2',
        `prPosition=11 prCode=46 anticrease=0 dryingManager=0 delayTime=0 bestIroning=0 hybrid=0 dryLevel=2 opt5=0
        opt6=0 opt7=0 opt8=0 opt9=0 tumblingStatus=0 remoteCtrValid=1 extraDose=0 hygiene=0 lang=1 disTestOn=0
        dryTime=0 remainingTimeMM=10`,
        'TD',
      ),
    () => statusChange(run, '8661', begun(run, 'machMode=2 prPhase=2 prCode=46 prPosition=11'), 'TD'),
  ],
};

/** The demo's probe always aims at 70 degrees, and gets there before the time is over. */
const PROBE_TARGET = 70;
const probeTemperature = (minutesLeft: number) => 34 + 4 * (DEMO_MINUTES - minutesLeft);
const hasProbe = ({ parameters }: DemoRun) => Number(parameters.tempSelEmployedProbe1 ?? 0) > 0;

const probe = (run: DemoRun): Values => ({
  zoneEmployedProbe1: run.parameters.zoneEmployedProbe1,
  ...(hasProbe(run) && {
    tempSelEmployedProbe1: String(PROBE_TARGET),
    tempEmployedProbe1: String(probeTemperature(DEMO_MINUTES)),
  }),
});

export const baking: Cycle = {
  opening: (run) => [
    () =>
      statusChange(run, '8652', {
        ...begun(run, 'machMode=5 prPosition=17 prCode=49 temp=30 ntcD=272'),
        ...probe(run),
      }),
    () =>
      activityRecord(
        run,
        '3977',
        `prCode=5 tempSel=180 delayTime=0 prPosition=2 prTime=10 recipeId=NULL recipeStep=0 preheatStatus=0
        remainingTimeMM=10 remoteCtrValid=1 steamStatus=1 turnspitStatus=0 probe=0`,
      ),
    () => statusChange(run, '8661', { prPhase: '2', ...probe(run) }),
  ],
  tick: (run, left) => ({
    temp: String(Math.min(Number(run.parameters.tempSel) || 180, 30 + 50 * (run.minutes - left))),
    ...(hasProbe(run) && { tempEmployedProbe1: String(probeTemperature(left)) }),
  }),
  isDone: (run, left) => hasProbe(run) && probeTemperature(left) >= PROBE_TARGET,
};

/** Microwaves, toasters and blenders tell when they will be ready, besides counting down. */
export const preparing: Cycle = {
  opening: (run) => [
    () => {
      const end = new Date(Date.now() + run.minutes * DEMO_MINUTE_MS).toISOString();
      return statusChange(run, '8654', {
        ...begun(run, 'machMode=2 prPhase=2'),
        cookingEndTime: end,
        blendingEndTime: end,
      });
    },
  ],
};

const TAP_WATER = 20;

export const boiling: Cycle = {
  ...preparing,
  tick({ parameters, minutes }, left) {
    const goal = Number(parameters.tempSel) || 100;
    return { temp: String(Math.round(goal - ((goal - TAP_WATER) * left) / minutes)) };
  },
};
