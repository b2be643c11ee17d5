import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Pet } from '@/services/model/records/Pet';
import { getGenderColor } from '../model/genderColor';
import { PetPhoto } from './PetPhoto';

/** Relative to the window's width: at the top of a profile, and on the page that edits it. */
const sizes = {
  profile: { photo: 0.33, disc: 0.38 },
  editor: { photo: 0.25, disc: 0.32 },
} as const;

/** The maximum width of the column in a wide window. */
const WIDEST = 480;

/** A pet's photo on a disc, whose colour depends on the sex. */
export function PetPortrait({
  pet,
  place,
}: {
  pet: Pick<Pet, 'image' | 'type' | 'gender'>;
  place: keyof typeof sizes;
}) {
  const width = Math.min(useWindowDimensions().width, WIDEST);
  const photo = sizes[place].photo * width;
  const disc = sizes[place].disc * width;
  return (
    <View
      style={[
        styles.disc,
        { width: disc, height: disc, borderRadius: disc / 2, backgroundColor: getGenderColor(pet.gender, true) },
      ]}
    >
      <View
        style={
          place === 'editor' && { borderWidth: 1, borderRadius: photo / 2 + 1, borderColor: getGenderColor(pet.gender) }
        }
      >
        <PetPhoto pet={pet} size={photo} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ disc: { alignItems: 'center', justifyContent: 'center' } });
