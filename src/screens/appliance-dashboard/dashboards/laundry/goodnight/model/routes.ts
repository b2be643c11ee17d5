import type { CommandValues, ProgramCommand } from '@/programs/engine/model/ProgramCommand';

declare module '@/app/core/Routes' {
  interface Routes {
    GoodnightSettings: {
      /** The program to start after saving: a selected command, or only its values. */
      command?: ProgramCommand | CommandValues;
      /** Both in minutes. */
      cycleDuration?: number;
      delayTime?: number;
    };
  }
}
