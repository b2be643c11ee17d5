import type { Named } from '@/appliances/model/ParameterName';
import type { Phase } from '@/appliances/model/phases/Phase';

declare module '@/appliances/model/ParameterName' {
  interface StatusParameters extends Named<'blendingEndTime' | 'speedLevel'> {}
}

/** The differences between the dashboards of small appliances. */
export interface SmallAppliance {
  /** The program that uses the settings on the dashboard. */
  manualProgram: string;
  /** The phase while it's running. */
  atWork: Phase;
  /** The key under which "Don't show this again" is stored for the confirmation before a stop. */
  stopMark: string;
  /** Values that are numbers here are also sent as numbers. */
  startsWith: Readonly<Record<string, number>>;
  /** The text key of what to see to before a start, as it begins at once. */
  beforeStart: string;
}

export const smallAppliances = {
  BL: {
    manualProgram: 'PROGRAMS.BL.MANUAL',
    atWork: 'BLENDING',
    stopMark: 'CloseBlStopProgramMessage',
    startsWith: { texture: 0 },
    beforeStart: 'BL.DASHBOARD.BEFORE_START',
  },
  KT: {
    manualProgram: 'PROGRAMS.KT.MANUAL',
    atWork: 'HEATING',
    stopMark: 'CloseKtStopProgramMessage',
    startsWith: {},
    beforeStart: 'KT.DASHBOARD.BEFORE_START',
  },
} as const satisfies Record<string, SmallAppliance>;

export type SmallApplianceType = keyof typeof smallAppliances;

/** Whether it has a program. This includes a paused one, after the appliance was lifted or opened. */
export const hasSmallProgram = (type: SmallApplianceType, phase: Phase | undefined) =>
  phase === smallAppliances[type].atWork || phase === 'PAUSE';

export const isKnownSmall = (type: string | undefined): type is SmallApplianceType =>
  type !== undefined && Object.hasOwn(smallAppliances, type);
