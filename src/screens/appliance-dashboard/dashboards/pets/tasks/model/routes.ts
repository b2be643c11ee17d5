import type { NoParams } from '@/app/core/Routes';

declare module '@/app/core/Routes' {
  interface Routes {
    PetTasks: NoParams;
    /** With a task it changes that one. */
    AddPetTask: { taskId?: string };
    PetTaskDetail: { taskId: string };
    PetDefaultTasks: NoParams;
  }
}
