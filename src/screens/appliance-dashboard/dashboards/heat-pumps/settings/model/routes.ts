import type { NoParams } from '@/app/core/Routes';

export type ZoneProgram = 'eco' | 'holiday';

declare module '@/app/core/Routes' {
  interface Routes {
    /** Without a program it shows the list of programs. */
    ZonePrograms: { selectedZone?: ZoneProgram };
    /** Opened from the list, so going back returns there. */
    ZoneProgramSettings: { selectedZone: ZoneProgram };
    QuietMode: NoParams;
  }
}
