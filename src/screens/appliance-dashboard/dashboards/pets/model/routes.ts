import type { NoParams } from '@/app/core/Routes';
import type { PetProfession } from '@/services/model/records/Pet';

declare module '@/app/core/Routes' {
  interface Routes {
    PetDashboard: NoParams;
    PetProfileScreen: NoParams;
    AddPet: {
      /** Returns to the new task afterwards. */
      fromAddTask?: boolean;
      /** The path of a photo that was taken for the new pet. */
      photo?: string;
    };
    AddPetCamera: { isForNewPet?: boolean };
    EditPetScreen: NoParams;
    PetMedicalInfoScreen: NoParams;
    PetContacts: NoParams;
    /** Edits a single contact. */
    MultiInputScreen: { itemToEdit: PetProfession };
    PetEncyclopediaScreen: NoParams;
    PetCoupon: { managerId: string };
  }
}
