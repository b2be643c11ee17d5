/*
 * Draws a task's pets as a compact row of overlapping circles. `petStack` decides which pets are
 * shown, how many are left over and how wide the row is. The row is one image for screen readers,
 * and its label names all the pets, including those that are only counted.
 */
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import type { StoredPet } from '../../model/getPetDataFromApiResult';
import { PetPhoto } from '../../components/PetPhoto';
import { petStack } from '../model/petStack';

/** Overlapping photos of the first pets, and the number of the others. */
export function PetPhotos({ pets }: { pets: readonly StoredPet[] }) {
  // Without pets there would be an image with an empty label.
  if (pets.length === 0) return null;
  const { shown, hidden, width } = petStack(pets);
  return (
    <View
      accessible
      role="img"
      accessibilityLabel={pets.map(({ name }) => name).join(', ')}
      style={[styles.row, { width }]}
    >
      {hidden > 0 && (
        <View style={[styles.circle, styles.more]}>
          <Typography variant="body_xs_bold">{`+${hidden}`}</Typography>
        </View>
      )}
      {shown.map((pet) => (
        <View key={pet.petId} style={styles.circle}>
          <PetPhoto pet={pet} size={SIDE} />
        </View>
      ))}
    </View>
  );
}

/**
 * The component above can use this constant because it is rendered only after the module has been
 * evaluated.
 */
const SIDE = 32;

/**
 * Each circle is pulled back by half its side, so it adds 16 to the row and the last one shows in
 * full. Three circles thus span 16 + 16 + 32 = 64. The width from `petStack` has to match this
 * overlap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: SIDE },
  circle: { width: SIDE, height: SIDE, marginEnd: -SIDE / 2, borderRadius: SIDE / 2 },
  // The next photo covers the other half, so the text is moved.
  more: { paddingStart: 2, justifyContent: 'center', backgroundColor: colors.lightGray },
});
