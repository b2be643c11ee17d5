/*
 * Draws the top of the pet profile: the portrait with the completion percentage below it, and
 * beside it the name, breed, a line of details and the particular signs. The line of details takes
 * its fields from the same sections as the profile's list, so their order is that of the sections,
 * and empty values leave no stray separator. Everything comes in through the props; the header
 * itself only opens the camera screen when the portrait is pressed.
 */
import { StyleSheet, View } from 'react-native';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useIsLargeText } from '@/_shared/design-system/components/useIsLargeText';
import { shadows } from '@/_shared/design-system/model/legacyTheme';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { numberText } from '@/app/core/units';
import type { Pet } from '@/services/model/records/Pet';
import { PhotoProgress } from '../components/PhotoProgress';
import { PortraitButton } from '../components/PortraitButton';
import { aboutSections, aboutTexts } from '../fields/model/aboutFields';
import { fieldText } from '../fields/model/PetField';
import { getPetProfileCompletionPercentage } from '../model/completion';

interface PetProfileHeaderProps {
  pet: Pet;
  /**
   * Set by the screen once its content has been scrolled under the header.
   */
  withShadow: boolean;
  /**
   * While true, the progress of the photo takes the place of the completion percentage.
   */
  isSendingPhoto: boolean;
  /**
   * Can be true while no photo is being sent, so it's separate from `isSendingPhoto`. It only
   * affects the portrait button.
   */
  isSaving: boolean;
}

/** A single line, such as "Cat, male, 4.2 kg". */
const detailsOf = (pet: Pet) =>
  aboutSections
    .flatMap(({ fields }) => fields)
    .filter(({ name }) => ['type', 'gender', 'weight'].includes(name))
    .map((field) => fieldText(field, aboutTexts(pet)))
    .filter(Boolean)
    .join(' · ');

/** The pet's name, and how complete its profile is. Pressing the photo replaces it. */
export function PetProfileHeader({ pet, withShadow, isSendingPhoto, isSaving }: PetProfileHeaderProps) {
  const { colors } = useDesignSystem().semanticTkn;
  const isLargeText = useIsLargeText();
  // Worked out on each render from the pet that was passed in, whose image the screen has already
  // replaced with the current one.
  const percentage = getPetProfileCompletionPercentage(pet);
  // With large text the portrait goes above the words instead of beside them. The breed is left
  // out for a half-breed, even if one is filled in.
  return (
    <View
      style={[
        styles.header,
        isLargeText && styles.column,
        { backgroundColor: colors.kuv_sem_color_surface_low },
        withShadow && shadows.medium,
      ]}
    >
      <View style={styles.portrait}>
        <PortraitButton
          pet={pet}
          isSaving={isSaving}
          onPress={() => NavigationService.navigate('AddPetCamera', {})}
          testID="change-photo"
        />
        {isSendingPhoto ? (
          <PhotoProgress />
        ) : (
          <Typography variant="body_sm_bold">
            {translate('PET.PROFILE.COMPLETION', { percentage: numberText(percentage, 0) })}
          </Typography>
        )}
      </View>
      <View style={isLargeText ? styles.below : styles.texts}>
        <Typography variant="title_md" headingLevel={1} numberOfLines={2}>
          {pet.name}
        </Typography>
        {!!pet.breed && !pet.isHalfBreed && (
          <Typography variant="body_md_regular" numberOfLines={2} style={styles.italic}>
            {pet.breed}
          </Typography>
        )}
        <Typography variant="body_sm_regular">{detailsOf(pet)}</Typography>
        {!!pet.particularSigns && (
          <Typography variant="body_sm_regular" numberOfLines={3} style={styles.italic}>
            {pet.particularSigns}
          </Typography>
        )}
      </View>
    </View>
  );
}

/**
 * `zIndex` keeps the header and its shadow above the scroll view, which comes later and is pulled
 * up under it by a negative margin. `below` stretches across the column; `flex: 1` as in `texts`
 * would act on the height there instead of the width.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginHorizontal: -16,
    paddingHorizontal: 24,
    paddingBottom: 16,
    zIndex: 1,
  },
  portrait: { alignItems: 'center', gap: 8 },
  column: { flexDirection: 'column' },
  texts: { flex: 1, gap: 4 },
  below: { alignSelf: 'stretch', gap: 4 },
  italic: { fontStyle: 'italic' },
});
