/*
 * Draws a ring for the completeness of a pet's profile and lays the photo inside it. One
 * percentage sets both the length of the arc and the two colours, so they agree.
 */
import { StyleSheet, View } from 'react-native';
import { CircularProgressIndicator } from '@/_shared/kuv-ui/components/visuals/CircularProgressIndicator';
import { translate } from '@/app/core/translate';
import type { Pet } from '@/services/model/records/Pet';
import { getPetProfileCompletionPercentage, getPetProgressBarColors } from '../model/completion';
import { PetPhoto } from './PetPhoto';

/**
 * The photo's size and position are derived from these: 52 less twice 4 leaves a photo of 44 that
 * just fits within the ring.
 */
const RING = { size: 52, width: 4 };

/** A pet's photo in a ring that shows how complete the profile is. */
export function ProgressBarImage({ pet }: { pet: Pet }) {
  const percentage = getPetProfileCompletionPercentage(pet);
  const { primaryColor, secondaryColor } = getPetProgressBarColors(percentage);
  return (
    <View>
      <CircularProgressIndicator
        size={RING.size}
        arcWidth={RING.width}
        percentage={percentage}
        colorIndicator={primaryColor}
        secondaryColor={secondaryColor}
        accessibilityLabel={translate('PET.DASHBOARD.COMPLETION')}
      />
      <View style={styles.photo}>
        <PetPhoto pet={pet} size={RING.size - 2 * RING.width} />
      </View>
    </View>
  );
}

/**
 * Moves the photo inwards by the ring's width on both axes, which centres it.
 */
const styles = StyleSheet.create({ photo: { position: 'absolute', top: RING.width, start: RING.width } });
