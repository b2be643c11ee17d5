import type { NoParams } from '@/app/core/Routes';

declare module '@/app/core/Routes' {
  interface Routes {
    PetTasks: NoParams;
    /** With `taskId` it edits that task. */
    AddPetTask: { taskId?: string };
    /** With `day` it's about that past day, "YYYY-MM-DD". */
    PetTaskDetail: { taskId: string; day?: string };
    PetDefaultTasks: NoParams;
  }
}
