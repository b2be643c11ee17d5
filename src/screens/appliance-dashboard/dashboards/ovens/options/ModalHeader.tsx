/*
 * Draws the top row of a drawer: the title in capitals as a level 2 heading, then a cross that
 * calls `closeDrawer`. It keeps no state, so the parent decides whether the row exists and what
 * closing does.
 */
import { StyleSheet, View } from 'react-native';
import { CloseButton } from '@/_shared/design-system/components/button/CloseButton';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';

interface ModalHeaderProps {
  /**
   * If false, nothing is drawn, not even an empty row, so the content below moves up.
   */
  showModal: boolean;
  /** If true, the header has no cross, as the drawer is closed by its own buttons. */
  showOptions?: boolean;
  modalTitle: string;
  /**
   * Called by the cross, so it has no effect here when `showOptions` is true.
   */
  closeDrawer: () => void;
}

export function ModalHeader({ showModal, showOptions, modalTitle, closeDrawer }: ModalHeaderProps) {
  if (!showModal) return null;
  return (
    <View style={[styles.row, { justifyContent: showOptions ? 'space-between' : 'flex-start' }]}>
      <View style={styles.box}>
        <Typography variant="body_md_bold" headingLevel={2} numberOfLines={2} style={styles.title}>
          {modalTitle}
        </Typography>
      </View>
      {!showOptions && <CloseButton onPress={closeDrawer} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colors.solidWhite,
    borderBottomWidth: 1,
    borderBottomColor: colors.alto,
  },
  box: { flex: 1, minHeight: 50, justifyContent: 'center' },
  title: { marginEnd: 25, textTransform: 'uppercase' },
});
