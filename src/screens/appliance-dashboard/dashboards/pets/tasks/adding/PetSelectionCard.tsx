/*
 * Draws one selectable pet as a photo with a coloured name band along its lower edge. The card
 * keeps no state: the parent says whether it is selected and handles the press. Selection shows
 * only in the colours of the band, so it is also given to screen readers as the checked state of a
 * checkbox.
 */
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import type { Pet } from '@/services/model/records/Pet';
import { PetPhoto } from '../../components/PetPhoto';

interface PetSelectionCardProps {
  /**
   * Only these fields are needed, so a pet can be shown without its id.
   */
  pet: Pick<Pet, 'name' | 'image' | 'type'>;
  isSelected: boolean;
  onPress: () => void;
}

/** A pet's photo with its name. */
export function PetSelectionCard({ pet, isSelected, onPress }: PetSelectionCardProps) {
  return (
    <CustomPressable
      accessibilityRole="checkbox"
      accessibilityLabel={pet.name}
      accessibilityState={{ checked: isSelected }}
      onPress={onPress}
      testID={`choose-${pet.name}`}
      style={styles.card}
    >
      <PetPhoto pet={pet} />
      <View style={[styles.band, { backgroundColor: isSelected ? colors.veniceBlu : colors.solidWhite }]}>
        <Typography
          variant="body_md_bold"
          numberOfLines={1}
          textAlign="center"
          color={isSelected ? colors.solidWhite : colors.mineShaft}
        >
          {pet.name.toUpperCase()}
        </Typography>
      </View>
    </CustomPressable>
  );
}

/**
 * The band lies over the photo because it is positioned absolutely at the bottom. Hiding the
 * overflow cuts both the photo and the band to the rounded corners.
 */
const styles = StyleSheet.create({
  card: { height: 144, overflow: 'hidden', borderRadius: 16 },
  band: { position: 'absolute', start: 0, end: 0, bottom: 0, paddingVertical: 10, paddingHorizontal: 8 },
});
