import { useState } from 'react';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { ButtonGroup } from '@/_shared/design-system/components/button/ButtonGroup';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { CustomModal } from '@/_shared/design-system/components/popup/CustomModal';
import { PopupCard } from '@/_shared/design-system/components/popup/PopupCard';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { StyleSheet } from 'react-native';

const LONGEST_NAME = 40;

/** A group's name, and the pencil that changes it. */
export const GroupName = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <CustomPressable
    accessibilityRole="button"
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

interface GroupNameDialogProps {
  name: string;
  /** The host closes the dialog once the name counts. Until then it keeps what was typed. */
  onConfirm: (name: string) => void;
  onClose: () => void;
  isSaving?: boolean;
  hasFailed?: boolean;
}

export function GroupNameDialog({ name, onConfirm, onClose, isSaving, hasFailed }: GroupNameDialogProps) {
  const [typed, setTyped] = useState(name);
  const title = translate('AC.GROUP_CREATION.NAME_TITLE');
  const isMissing = typed.trim() === '';
  function confirm() {
    if (!isMissing && !isSaving) onConfirm(typed.trim());
  }
  return (
    <CustomModal isVisible onClose={isSaving ? undefined : onClose} accessibilityLabel={title}>
      <PopupCard
        footer={
          <ButtonGroup
            buttonPrimary={{
              label: translate('GLOBALS.GENERAL.CONFIRM'),
              isDisabled: isMissing,
              disabledReason: translate('AC.GROUP_CREATION.NAME_MISSING'),
              isLoading: isSaving,
              onPress: confirm,
              testID: 'confirm-name',
            }}
            buttonGhost={{ label: translate('GLOBALS.GENERAL.CANCEL'), isDisabled: isSaving, onPress: onClose }}
          />
        }
      >
        <Typography variant="title_sm" headingLevel={2}>
          {title}
        </Typography>
        {hasFailed && <NotSavedNote />}
        <TextField
          label={translate('AC.GROUP_CREATION.NAME')}
          value={typed}
          onChange={setTyped}
          maxLength={LONGEST_NAME}
          returnKeyType="done"
          onSubmitEditing={confirm}
          testID="name"
        />
      </PopupCard>
    </CustomModal>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  name: { flexShrink: 1 },
});
