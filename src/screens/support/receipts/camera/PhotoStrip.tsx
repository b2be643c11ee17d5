/*
 * Lists the photographed pages in a row that scrolls sideways, followed by one button. Pressing a
 * page opens the editor with its id and its present filterUri, so that adjusting continues from
 * the picture as it looks now. The last place holds either the tile for another page or the button
 * that uses all of them, depending on whether onAdd is given. Without photos the result is false,
 * which draws nothing.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import type { ReceiptPhoto } from '@/app/frame/widgets/model/ReceiptPhoto';

interface PhotoStripProps {
  /**
   * The order matters, as the position gives the page number that is read aloud: the first photo
   * is page 1.
   */
  photos: readonly ReceiptPhoto[];
  /** Back to the live picture, for one more. Without it that is where the person is. */
  onAdd?: () => void;
  /**
   * Reachable from the strip only when onAdd is absent, since the add tile otherwise takes the
   * button's place.
   */
  onConfirm: () => void;
}

/** What has been photographed so far. A press opens a picture for adjusting it. */
export const PhotoStrip = ({ photos, onAdd, onConfirm }: PhotoStripProps) =>
  photos.length > 0 && (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
      {photos.map(({ id, filterUri }, index) => (
        <CustomPressable
          key={id}
          accessibilityLabel={translate('RECEIPTS.ADJUST', { page: index + 1 })}
          onPress={() =>
            NavigationService.navigate('CameraPictureEditing', {
              originScreen: 'MyReceiptsCamera',
              picture: { id, mainUri: filterUri },
            })
          }
        >
          <Picture source={{ uri: filterUri }} width={56} height={56} borderRadius={8} />
        </CustomPressable>
      ))}
      {onAdd ? (
        <CustomPressable
          accessibilityLabel={translate('RECEIPTS.ADD_PAGE')}
          onPress={onAdd}
          style={styles.add}
          testID="add-page"
        >
          <IconMonochrome name="icon.commmon.plus" colorKey="kuv_sem_color_accent_primary" />
        </CustomPressable>
      ) : (
        <Box justifyContent="center">
          <ActionButton
            size="sm"
            label={translate('RECEIPTS.USE_PICTURES', { count: photos.length })}
            onPress={onConfirm}
          />
        </Box>
      )}
    </ScrollView>
  );

/**
 * The add tile has the same 56 by 56 size and corner radius of 8 as the pictures, which set theirs
 * inline. Change both together, or the row becomes uneven.
 */
const styles = StyleSheet.create({
  strip: { gap: 8, paddingHorizontal: 16 },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 56,
    height: 56,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#0A648B',
    borderRadius: 8,
  },
});
