import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { IconCircleButton } from '@/_shared/kuv-ui/components/round-buttons/IconCircleButton';

interface AddPhotoButtonProps {
  text: string;
  selectedPhoto?: string;
  /** Set while the button can't be used. */
  disabledReason?: string;
  onPress: () => void;
}

/** A round button for taking a photo, which then shows the photo. */
export const AddPhotoButton = memo(function AddPhotoButton({
  text,
  selectedPhoto,
  disabledReason,
  onPress,
}: AddPhotoButtonProps) {
  const size = 0.32 * Math.min(useWindowDimensions().width, 480);
  const color = selectedPhoto ? colors.solidWhite : colors.veniceBlu;
  const circle = { width: size, height: size, borderRadius: size / 2 };
  return (
    <View style={[styles.photo, circle]}>
      {!!selectedPhoto && (
        <View style={StyleSheet.absoluteFill}>
          <Picture source={{ uri: selectedPhoto }} />
        </View>
      )}
      <IconCircleButton
        noShadow
        iconName="camera"
        text={text.toUpperCase()}
        disabled={!!disabledReason}
        disabledReason={disabledReason}
        onPress={onPress}
        testID="add-photo"
        style={{ fontSize: 36, color }}
        textStyle={{ color, fontWeight: 'bold' }}
        wrapStyle={[circle, selectedPhoto ? styles.overPhoto : styles.light]}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  photo: { overflow: 'hidden' },
  overPhoto: { borderWidth: 1, borderColor: colors.veniceBlu, backgroundColor: colors.blackAlpha5 },
  light: { backgroundColor: colors.jaggedIce },
});
