import type { NoParams } from '@/app/core/Routes';

export type ZoneProgram = 'eco' | 'holiday';

declare module '@/app/core/Routes' {
  interface Routes {
    /** Without a program it lists them. */
    ZonePrograms: { selectedZone?: ZoneProgram };
    /** Opened from that list, so that the way back leads there. */
    ZoneProgramSettings: { selectedZone: ZoneProgram };
    QuietMode: NoParams;
  }
}
