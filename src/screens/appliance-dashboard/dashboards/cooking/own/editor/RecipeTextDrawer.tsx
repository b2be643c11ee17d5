/*
 * A bottom sheet with a single text field, whose labels and length limit come from a table keyed
 * by mode. The typed text is local state, filled again from defaultValue at each opening and
 * whenever the default changes while the sheet is open. Saving and removing take the same way out:
 * the sheet is closed first, then the caller's callback gets its turn.
 */
import { memo, useState } from 'react';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { translate } from '@/app/core/translate';

const long = { subTitle: 'MAX_N_TYPES', maxLength: 150, multiline: true };

const modes = {
  name: {
    title: 'RECIPES_NAME',
    inputLabel: 'EDIT_RECIPE',
    saveText: 'ADD_NAME',
    subTitle: 'MAX_TYPES',
    maxLength: 20,
    multiline: false,
  },
  note: { title: 'TITLE_ADD_NOTE', inputLabel: 'NOTE', saveText: 'TITLE_ADD_NOTE', ...long },
  newRecipe: { title: 'NEW_RECIPE', inputLabel: 'NEW_RECIPE', saveText: 'EDIT_NAME', ...long },
};

interface RecipeTextDrawerProps {
  visible: boolean;
  mode: keyof typeof modes;
  defaultValue?: string;
  onConfirmClick: (text: string) => void;
  /** Deletes the text, since an empty one can't be saved. */
  onRemove?: () => void;
  closeModal: () => void;
}

/** Asks for a recipe's name or a step's note. */
export const RecipeTextDrawer = memo(function RecipeTextDrawer(props: RecipeTextDrawerProps) {
  const { visible, defaultValue = '', onConfirmClick, onRemove, closeModal } = props;
  const { title, subTitle, inputLabel, saveText, maxLength, multiline } = modes[props.mode];
  const [typed, setTyped] = useState(defaultValue);
  // The props at the last reset. Comparing them while rendering lets React start over before the
  // field is drawn, so text from an earlier step never shows up.
  const [opened, setOpened] = useState({ visible, defaultValue });
  if (visible !== opened.visible || defaultValue !== opened.defaultValue) {
    // Has to run whenever the condition is true, or the rendering would repeat endlessly.
    setOpened({ visible, defaultValue });
    // Closing leaves the text alone; the next opening replaces it.
    if (visible) setTyped(defaultValue);
  }

  const text = (name: string) => translate(`ADD_RECIPE_IH_OV.RECIPE_DETAIL.${name}`, { max: maxLength });
  // Text of spaces alone counts as empty and can't be saved.
  const confirmed = typed.trim();
  function leaveWith(act: () => void) {
    closeModal();
    act();
  }
  // The keyboard's done key comes here too, past the disabled button, so blank text and a closed
  // sheet are turned away here.
  const confirm = () => visible && confirmed && leaveWith(() => onConfirmClick(confirmed));

  return (
    <BottomSheet.Standard
      isVisible={visible}
      title={text(title)}
      description={text(subTitle)}
      onClose={closeModal}
      primaryButton={{
        label: text(saveText),
        isDisabled: !confirmed,
        disabledReason: translate('OWN_RECIPES.TYPE_FIRST'),
        onPress: confirm,
        testID: 'Save',
      }}
      secondaryButton={onRemove && { label: translate('GLOBALS.GENERAL.REMOVE'), onPress: () => leaveWith(onRemove) }}
    >
      <TextField
        label={text(inputLabel)}
        value={typed}
        onChange={setTyped}
        maxLength={maxLength}
        {...(multiline ? { multiline, numberOfLines: 4 } : { returnKeyType: 'done', onSubmitEditing: confirm })}
        testID="Edit"
      />
    </BottomSheet.Standard>
  );
});
