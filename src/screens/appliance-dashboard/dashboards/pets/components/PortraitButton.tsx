/*
 * Makes a pet's portrait pressable and lays a small camera badge over its corner. While a change
 * is being saved, the button is disabled and has a text that gives the reason.
 */
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { IconSvgChar } from '@/_shared/kuv-ui/components/visuals/IconSvgChar';
import { translate } from '@/app/core/translate';
import type { Pet } from '@/services/model/records/Pet';
import { PetPortrait } from './PetPortrait';

interface PortraitButtonProps {
  /**
   * Only these fields are needed, so the form for a new pet can pass a photo and a type before
   * there is a stored pet.
   */
  pet: Pick<Pet, 'image' | 'type' | 'gender'>;
  /** The photo can't be changed meanwhile. */
  isSaving: boolean;
  onPress: () => void;
  testID: string;
}

/** A pet's photo, which is replaced by pressing it. */
export function PortraitButton({ pet, isSaving, onPress, testID }: PortraitButtonProps) {
  const { colors } = useDesignSystem().semanticTkn;
  return (
    <CustomPressable
      accessibilityLabel={translate('PET.PROFILE.CHANGE_PHOTO')}
      isDisabled={isSaving}
      disabledReason={translate('PET.PROFILE.SAVING')}
      onPress={onPress}
      testID={testID}
    >
      <PetPortrait pet={pet} place="profile" />
      <View style={[styles.camera, { backgroundColor: colors.kuv_sem_color_surface_containerLow }]}>
        <IconSvgChar iconName="camera" width={24} color={colors.kuv_sem_color_accent_primary} />
      </View>
    </CustomPressable>
  );
}

/**
 * The badge is 40 wide, from the icon's 24 and twice the padding of 8, so a radius of 24 makes it
 * round. It is placed at the end and not at the right, so that it follows the direction of the
 * layout.
 */
const styles = StyleSheet.create({ camera: { position: 'absolute', end: 0, bottom: 0, padding: 8, borderRadius: 24 } });
