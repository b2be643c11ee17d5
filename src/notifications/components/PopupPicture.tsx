/*
 * Chooses what stands at the top of a popup: an illustration by name, a picture by address, a
 * warning sign for an alarm without either, or nothing. Room for both kinds of picture comes from
 * `usePictureRoom`.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '@/_shared/design-system/components/icon/Icon';
import { Illustration } from '@/_shared/design-system/components/icon/Illustration';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { usePictureRoom } from '@/_shared/design-system/components/popup/usePictureRoom';
import type { IllustrationName } from '@/media/icons/model/illustrations';

interface PopupPictureProps {
  /** An address, or the name of an illustration. */
  imageUri?: string | null;
  /** Without a picture, an alarm shows a warning sign. */
  isAlarm: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Judged by form alone: `EMPTY_TANK` counts as a name, while a colon, slash, digit or small letter
 * makes it an address.
 */
const isIllustration = (name: string): name is IllustrationName => /^[A-Z_]+$/.test(name);

export function PopupPicture({ imageUri, isAlarm, style }: PopupPictureProps) {
  const { maxHeight, illustrationSize } = usePictureRoom();
  // Null, undefined and an empty string all count as no picture.
  if (!imageUri) {
    return isAlarm ? (
      <View style={styles.sign}>
        <Icon.State name="icon.cross.danger" variant="danger" />
      </View>
    ) : null;
  }
  if (isIllustration(imageUri)) {
    return (
      <View style={[styles.illustration, style]}>
        <Illustration name={imageUri} size={illustrationSize} />
      </View>
    );
  }
  // At a width of 320 the picture is 180 high, unless `maxHeight` is less. `style` comes last and
  // can override both.
  return (
    <View style={[styles.picture, { maxHeight }, style]}>
      <Picture source={{ uri: imageUri }} />
    </View>
  );
}

const styles = StyleSheet.create({
  sign: { alignItems: 'flex-start' },
  illustration: { alignItems: 'center' },
  picture: { width: '100%', aspectRatio: 16 / 9, borderRadius: 8, overflow: 'hidden' },
});
