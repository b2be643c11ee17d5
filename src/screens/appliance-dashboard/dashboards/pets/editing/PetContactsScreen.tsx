/*
 * Builds one row for each value of `PetProfession` and looks up the pet's contact for it. Pressing
 * a row opens `MultiInputScreen` for that profession, whether the contact exists or not.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { PetProfession } from '@/services/model/records/Pet';
import { withPet } from '../components/withPet';
import { getProfessionTitle } from '../model/petLooks';

/** All of a pet's possible contacts, including those that aren't filled in yet. */
export const PetContactsScreen = withPet(({ pet }) => (
  <PageFrame title={translate('PET.PROFILE.CONTACTS')} subtitle={translate('PET.CONTACTS.DESCRIPTION')}>
    <List.Item>
      {Object.values(PetProfession).map((profession) => {
        // Stays undefined if the pet has no `professionals` or none with this profession; the row
        // then offers to add one.
        const contact = pet.professionals?.find((each) => each.profession === profession);
        // `||` also skips an empty name, which `??` would keep: a contact with just the number 555
        // is described by 555.
        return (
          <Item.Semantic
            key={profession}
            title={getProfessionTitle(profession)}
            description={contact?.name || contact?.phoneNumber}
            interactionType="navigation"
            feedback={contact ? undefined : { label: translate('PET.CONTACTS.ADD') }}
            onPress={() => NavigationService.navigate('MultiInputScreen', { itemToEdit: profession })}
          />
        );
      })}
    </List.Item>
  </PageFrame>
));
