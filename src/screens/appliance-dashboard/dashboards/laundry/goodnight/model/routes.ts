import type { CommandValues, ProgramCommand } from '@/programs/engine/model/ProgramCommand';

declare module '@/app/core/Routes' {
  interface Routes {
    GoodnightSettings: {
      /** The program that starts once the settings are saved: a selected command, or its bare command. */
      command?: ProgramCommand | CommandValues;
      /** Both in minutes. */
      cycleDuration?: number;
      delayTime?: number;
    };
  }
}
