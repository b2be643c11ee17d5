/*
 * Lays out a draft's photos in a horizontal strip from which the person reaches the camera and the
 * editing screen. It keeps no state and takes no callbacks: both screens are opened by navigation,
 * and a changed or added photo appears here once the caller passes a new list.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import type { ReceiptPhoto } from '@/app/frame/widgets/model/ReceiptPhoto';
import { AddApplianceCircle } from '@/generated/icons/receipts';

interface ReceiptPicturesProps {
  /**
   * The order is that of the pages, and the photo at index 0 is announced as page 1. Each id
   * serves as the key of its tile and tells the editing screen which picture is meant, so ids have
   * to be unique. The filtered picture is the one on show, and also the one that editing starts
   * from.
   */
  photos: readonly ReceiptPhoto[];
  /** More can be added, and those that are there adjusted. */
  isAdding: boolean;
}

/** The photos of the receipt that is being made. */
export const ReceiptPictures = ({ photos, isAdding }: ReceiptPicturesProps) => (
  <ScrollView
    horizontal
    bounces={false}
    keyboardShouldPersistTaps="handled"
    showsHorizontalScrollIndicator={false}
    style={styles.list}
    contentContainerStyle={styles.strip}
  >
    {photos.map(({ id, filterUri }, index) => (
      <CustomPressable
        key={id}
        accessibilityLabel={translate('RECEIPTS.ADJUST', { page: index + 1 })}
        onPress={() =>
          NavigationService.navigate('CameraPictureEditing', {
            originScreen: 'ReceiptWalletAdd',
            picture: { id, mainUri: filterUri },
          })
        }
        style={styles.tile}
        testID="receipt-picture"
      >
        <Picture source={{ uri: filterUri }} />
        {isAdding && (
          <View style={styles.badge}>
            <IconMonochrome name="icon.common.edit" size="sm" color={colors.solidWhite} />
          </View>
        )}
      </CustomPressable>
    ))}
    {isAdding && (
      <CustomPressable
        accessibilityLabel={translate('RECEIPTS.ADD_PAGE')}
        onPress={() => NavigationService.navigate('MyReceiptsCamera', { receiptWalletWidget: true })}
        style={[styles.tile, styles.add]}
        testID="add-picture"
      >
        <AddApplianceCircle />
      </CustomPressable>
    )}
  </ScrollView>
);

/**
 * Without flexGrow 0 the scroll view would take up the free height of its parent. A tile clips its
 * picture to the rounded corners, which a picture would otherwise cover. The badge is a circle
 * because its radius of 16 is half its side of 32, and `end` keeps it at the far side in either
 * reading direction.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  strip: { gap: 12 },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 150,
    height: 200,
    overflow: 'hidden',
    borderRadius: 16,
  },
  add: { borderWidth: 1, borderStyle: 'dashed', borderColor: colors.veniceBlu, backgroundColor: colors.solidWhite },
  badge: {
    position: 'absolute',
    end: 8,
    bottom: 8,
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: colors.veniceBlu,
  },
});
