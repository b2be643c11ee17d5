import type { Named } from '@/appliances/model/ParameterName';
import type { Phase } from '@/appliances/model/phases/Phase';

declare module '@/appliances/model/ParameterName' {
  interface StatusParameters extends Named<'blendingEndTime' | 'speedLevel'> {}
}

/** What tells one small appliance's dashboard from another's. */
export interface SmallAppliance {
  /** The program that runs as the person sets it here. */
  manualProgram: string;
  /** The phase in which it works. */
  atWork: Phase;
  /** The mark by which the question before a stop is switched off for good. */
  stopMark: string;
  /** Both are sent as numbers where they are numbers here. */
  startsWith: Readonly<Record<string, number>>;
  stopsWith: { onOffStatus: number | string };
}

export const smallAppliances = {
  BL: {
    manualProgram: 'PROGRAMS.BL.MANUAL',
    atWork: 'BLENDING',
    stopMark: 'CloseBlStopProgramMessage',
    startsWith: { texture: 0 },
    stopsWith: { onOffStatus: 0 },
  },
  KT: {
    manualProgram: 'PROGRAMS.KT.MANUAL',
    atWork: 'HEATING',
    stopMark: 'CloseKtStopProgramMessage',
    startsWith: {},
    stopsWith: { onOffStatus: '0' },
  },
} as const satisfies Record<string, SmallAppliance>;

export type SmallApplianceType = keyof typeof smallAppliances;

/** Whether it has a program, also one that it holds since somebody has lifted it or taken its lid off. */
export const hasSmallProgram = (type: SmallApplianceType, phase: Phase | undefined) =>
  phase === smallAppliances[type].atWork || phase === 'PAUSE';

export const isKnownSmall = (type: string | undefined): type is SmallApplianceType =>
  type !== undefined && Object.hasOwn(smallAppliances, type);
