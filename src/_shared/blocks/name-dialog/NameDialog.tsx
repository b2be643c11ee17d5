import { useState } from 'react';
import { ButtonGroup } from '@/_shared/design-system/components/button/ButtonGroup';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { CustomModal } from '@/_shared/design-system/components/popup/CustomModal';
import { PopupCard } from '@/_shared/design-system/components/popup/PopupCard';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { beginningOf } from '@/_shared/design-system/model/textParts';
import { translate } from '@/app/core/translate';
import type { ChangeAnswer } from '@/app/frame/sendChange';
import { NotSavedNote } from '../draft-page/NotSavedNote';

export interface NameDialogProps {
  title: string;
  /** The initial text of the field. */
  name: string;
  field: { label: string; helperText?: string; testID?: string };
  button: { label: string; testID?: string };
  /** Shown when the button is pressed without a name. */
  missingText: string;
  /** Returns why a name isn't allowed; undefined if it is. */
  errorOf?: (name: string) => string | undefined;
  /** The parent closes the dialog when the name has been accepted. Until then it keeps the typed text. */
  onConfirm: (name: string) => void;
  onClose: () => void;
  /** These two are what `useChange` returns. */
  isSaving?: boolean;
  outcome?: ChangeAnswer;
}

const LONGEST_NAME = 40;

/** A dialog that asks for a name. It's visible while it's mounted. Spaces around the name are removed. */
export function NameDialog(props: NameDialogProps) {
  const { title, field, button, missingText, errorOf, onConfirm, onClose, isSaving, outcome } = props;
  const [typed, setTyped] = useState(beginningOf(props.name, LONGEST_NAME));
  const name = typed.trim();
  const error = name ? errorOf?.(name) : undefined;
  const problem = name ? error : missingText;

  function confirm() {
    if (!problem && !isSaving) onConfirm(name);
  }

  return (
    <CustomModal isVisible onClose={isSaving ? undefined : onClose} accessibilityLabel={title} beginsWithField>
      <PopupCard
        footer={
          <ButtonGroup
            buttonPrimary={{
              ...button,
              isDisabled: !!problem,
              disabledReason: problem,
              isLoading: isSaving,
              onPress: confirm,
            }}
            buttonGhost={{ label: translate('GLOBALS.GENERAL.CANCEL'), isDisabled: isSaving, onPress: onClose }}
          />
        }
      >
        <SectionTitle>{title}</SectionTitle>
        <NotSavedNote outcome={outcome} />
        <TextField
          {...field}
          value={typed}
          onChange={setTyped}
          errorMessage={error}
          maxLength={LONGEST_NAME}
          autoFocus={!props.name}
          returnKeyType="done"
          onSubmitEditing={confirm}
        />
      </PopupCard>
    </CustomModal>
  );
}
