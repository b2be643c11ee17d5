import type { NoParams } from '@/app/core/Routes';

declare module '@/app/core/Routes' {
  interface Routes {
    PetTasks: NoParams;
    /** With `taskId` it edits that task. */
    AddPetTask: { taskId?: string };
    PetTaskDetail: { taskId: string };
    PetDefaultTasks: NoParams;
  }
}
