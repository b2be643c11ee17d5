import { translate } from '@/app/core/translate';
import { withPet } from '../components/withPet';
import { medicalSections, medicalTexts, withMedical } from '../fields/model/medicalFields';
import { PetEditor } from '../fields/PetEditor';

export const PetMedicalInfoScreen = withPet(({ pet }) => (
  <PetEditor
    title={translate('PET.PROFILE.MEDICAL_INFO')}
    pet={pet}
    sections={medicalSections(pet)}
    saved={medicalTexts(pet)}
    withTexts={(texts) => withMedical(pet, texts)}
  />
));
