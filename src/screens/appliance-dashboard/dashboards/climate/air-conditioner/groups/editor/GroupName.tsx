/*
 * Provides the pressable row with a group's name and the dialog for changing it, which GroupDetail
 * and NewGroup share. Neither keeps the name or the open state: the page passes the name in, opens
 * the dialog on a press and decides what a confirmed name leads to.
 */
import { NameDialog, type NameDialogProps } from '@/_shared/blocks/name-dialog/NameDialog';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { StyleSheet } from 'react-native';

/** A group's name, and the pencil that changes it. */
export const GroupName = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <CustomPressable
    accessibilityHint={translate('AC.GROUP_CREATION.NAME_TITLE')}
    onPress={onPress}
    style={styles.row}
    testID="group-name"
  >
    <Typography variant="title_md" style={styles.name}>
      {name}
    </Typography>
    <IconMonochrome name="icon.common.edit" colorKey="kuv_sem_color_accent_primary" />
  </CustomPressable>
);

/**
 * The omitted props are the texts that are fixed here, so callers can't pass them. They supply the
 * name, the callbacks and, if they save directly, the progress and outcome.
 */
export const GroupNameDialog = (props: Omit<NameDialogProps, 'title' | 'field' | 'button' | 'missingText'>) => (
  <NameDialog
    {...props}
    title={translate('AC.GROUP_CREATION.NAME_TITLE')}
    field={{ label: translate('AC.GROUP_CREATION.NAME'), testID: 'name' }}
    button={{ label: translate('GLOBALS.GENERAL.CONFIRM'), testID: 'confirm-name' }}
    missingText={translate('AC.GROUP_CREATION.NAME_MISSING')}
  />
);

/**
 * A long name shrinks instead of pushing the pencil out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  name: { flexShrink: 1 },
});
