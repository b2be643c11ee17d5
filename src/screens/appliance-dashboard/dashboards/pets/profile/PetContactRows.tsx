/*
 * Draws a pet's contacts as rows in one card, with a divider above each row but the first. A row
 * shows the title of the profession, the name and, if there is one, the phone number. Its info
 * button opens the editor for that profession, and its phone button passes the number to
 * callNumber. The profession is also the React key, so a list must not hold two contacts with the
 * same one.
 */
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { IconCircleButton } from '@/_shared/kuv-ui/components/round-buttons/IconCircleButton';
import { CardView } from '@/_shared/kuv-ui/components/tiles/CardView';
import { Divider } from '@/_shared/kuv-ui/components/visuals/Divider';
import { callNumber } from '@/app/core/callNumber';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import type { PetContact } from '@/services/model/records/Pet';
import { getProfessionTitle } from '../model/petLooks';

/**
 * A plain function, not a component, called while a row renders. The glyph is also the test ID, so
 * with several contacts the same ID occurs once per row.
 */
const button = (glyph: 'info-circle' | 'phone-handset-signal', label: string, onPress: () => void) => (
  <IconCircleButton
    noShadow
    iconName={glyph}
    testID={glyph}
    accessibilityLabel={label}
    onPress={onPress}
    style={styles.glyph}
  />
);

/**
 * The `!!` turns an empty phone number into false. A bare empty string would otherwise end up as a
 * child of a View, where React Native accepts text only inside a Text.
 */
function PetContactRow({ profession, name = '', phoneNumber }: PetContact) {
  // Also stands in for a missing name in the button labels: with the name '' the label is built
  // from the title, so a screen reader still tells the rows apart.
  const title = getProfessionTitle(profession);
  const edit = () => NavigationService.navigate('MultiInputScreen', { itemToEdit: profession });
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Typography variant="body_sm_regular" numberOfLines={1} color={colors.doveGrey}>
          {title}
        </Typography>
        <Typography variant="body_md_bold" numberOfLines={1}>
          {name}
        </Typography>
        {!!phoneNumber && <Typography variant="body_sm_regular">{phoneNumber}</Typography>}
      </View>
      {button('info-circle', translate('PET.CONTACTS.EDIT', { name: name || title }), edit)}
      {!!phoneNumber &&
        button('phone-handset-signal', translate('PET.CONTACTS.CALL', { name: name || title }), () =>
          callNumber(phoneNumber),
        )}
    </View>
  );
}

/** The pet's contacts, which can be called directly. */
export const PetContactRows = ({ contacts }: { contacts: readonly PetContact[] }) => (
  <CardView>
    {contacts.map((contact, place) => (
      <View key={contact.profession}>
        {place > 0 && <Divider />}
        <PetContactRow {...contact} />
      </View>
    ))}
  </CardView>
);

/**
 * `texts` takes the width that the buttons leave over, so long names are cut off instead of
 * pushing the buttons out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 12, paddingHorizontal: 16 },
  texts: { flex: 1, gap: 2 },
  glyph: { fontSize: 28, color: colors.veniceBlu },
});
