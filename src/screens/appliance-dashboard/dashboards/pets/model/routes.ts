import type { NoParams } from '@/app/core/Routes';
import type { PetProfession } from '@/services/model/records/Pet';

declare module '@/app/core/Routes' {
  interface Routes {
    PetDashboard: NoParams;
    PetProfileScreen: NoParams;
    AddPet: {
      /** It goes back to the new task. */
      fromAddTask?: boolean;
      /** Where the photo lies that has been taken meanwhile. */
      photo?: string;
    };
    AddPetCamera: { isForNewPet?: boolean };
    EditPetScreen: NoParams;
    PetMedicalInfoScreen: NoParams;
    PetContacts: NoParams;
    /** Edits one contact. */
    MultiInputScreen: { itemToEdit: PetProfession };
    PetEncyclopediaScreen: NoParams;
    PetCoupon: { managerId: string };
  }
}
