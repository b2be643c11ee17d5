/*
 * Shows the allergen catalogue as picture tiles of which several can be chosen. The component
 * keeps no state: the tiles work with plain ids, so the chosen records are reduced to ids on the
 * way in, and `withChosen` turns the reported ids back into records for the parent.
 */
import { SeveralChoices } from '@/_shared/blocks/choices/SeveralChoices';
import { translate } from '@/app/core/translate';
import type { Allergen } from '@/services/model/records/air';
import { RoundPicture } from '../components/RoundPicture';
import { allergenCatalogue, withChosen } from '../model/allergicProfile';

interface AllergenChoiceProps {
  chosen: readonly Allergen[];
  onChange: (chosen: readonly Allergen[]) => void;
}

export const AllergenChoice = ({ chosen, onChange }: AllergenChoiceProps) => (
  <SeveralChoices
    layout="tiles"
    choices={allergenCatalogue().map(({ allergyId, title }) => ({
      value: allergyId,
      label: title,
      picture: <RoundPicture name={`allergen-${allergyId}`} />,
    }))}
    values={chosen.map(({ allergyId }) => allergyId)}
    onChange={(ids) => onChange(withChosen(chosen, ids))}
    accessibilityLabel={translate('AP.ALLERGIC_PROFILE.QUESTION_2')}
  />
);
