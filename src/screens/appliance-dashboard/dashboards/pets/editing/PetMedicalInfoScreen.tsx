/*
 * Edits the pet's medical part, with sections worked out from the pet itself and not taken from a
 * constant.
 */
import { translate } from '@/app/core/translate';
import { withPet } from '../components/withPet';
import { medicalSections } from '../fields/model/medicalFields';
import { PetEditor } from '../fields/PetEditor';

export const PetMedicalInfoScreen = withPet(({ pet }) => (
  <PetEditor title={translate('PET.PROFILE.MEDICAL_INFO')} pet={pet} part="medical" sections={medicalSections(pet)} />
));
