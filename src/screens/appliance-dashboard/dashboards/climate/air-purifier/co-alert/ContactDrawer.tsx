/*
 * Edits or removes one alert contact. The typed values live in local state; from them each render
 * derives a tidied contact and its problems, and saving sends that tidied contact only if there
 * are none. Saving and removing both go through `send`, which closes the drawer by the callback
 * given to `submit`. Since the state is read from the slot only on mounting, the parent has to
 * give the drawer a new key for each opening.
 */
import { useState } from 'react';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { Dropdown } from '@/_shared/design-system/components/input/Dropdown';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import type { AlertContact } from '@/account/model/alertContacts';
import { useAppSelector } from '@/app/core/hooks';
import { compareNames } from '@/app/core/languageTag';
import { numberAfter } from '@/app/core/phoneNumber';
import { getTranslatedText, translate } from '@/app/core/translate';
import { useScheduleChange } from '@/scheduling/useScheduleChange';
import { fitsPrefix, type ContactSlot } from '../model/contactSlots';
import { airPurifierSlice } from '../state/airPurifierSlice';

const { actions, selectors } = airPurifierSlice;

interface ContactDrawerProps {
  isVisible: boolean;
  slot: ContactSlot;
  /**
   * Called when the sheet is dismissed, and also after a successful change.
   */
  onClose: () => void;
}

/** Stays open with the typed values until the cloud has confirmed the change. */
export function ContactDrawer({ slot: { id, placeholder, contact }, ...drawer }: ContactDrawerProps) {
  // The prefix itself serves as the option's id, so selecting an option yields the value to store.
  // `map` makes a new array, so sorting doesn't reorder the one in the store.
  const prefixes = (useAppSelector(selectors.getAllPrefix) ?? [])
    .map(({ country, prefix }) => ({
      id: prefix,
      label: country ? `${getTranslatedText(country)} (${prefix})` : prefix,
    }))
    .sort((one, other) => compareNames(one.label, other.label));
  // An empty slot starts with blank fields, but already has the slot's id.
  const [typed, setTyped] = useState(contact ?? { id, name: '', prefix: '', phoneNumber: '' });
  // The slot's content on opening, followed by each one sent since. If A was stored, B was sent
  // and failed, and C is sent now, the action gets [A, B] along with C.
  const [known, setKnown] = useState([contact]);
  const [hasTried, setHasTried] = useState(false);
  const [isRemoving, setIsRemoving] = useState(false);
  const { submit, isSaving, outcome } = useScheduleChange();

  // Checked and sent instead of the raw input, while the fields keep showing what was typed. A
  // name of two spaces becomes empty here and so counts as missing.
  const tidy = { ...typed, name: typed.name.trim(), phoneNumber: numberAfter(typed.prefix, typed.phoneNumber) };
  // Each entry is the key of an error text, or false if the field is fine.
  const problems = {
    name: !tidy.name && 'AP.CO_ALERT.ENTER_NAME',
    prefix: !tidy.prefix && 'AP.CO_ALERT.CHOOSE_PREFIX',
    phoneNumber: !fitsPrefix(tidy.prefix, tidy.phoneNumber) && 'AP.CO_ALERT.ENTER_NUMBER',
  };
  // Errors stay hidden until the first failed attempt to save. After that they follow the input,
  // so each disappears once its field is corrected.
  const told = (problem: string | false) => (hasTried && problem ? translate(problem) : undefined);
  // Without an argument the contact is undefined, which is how a removal is sent.
  function send(filled?: AlertContact) {
    submit(actions.sendPhoneNumbers({ id, known, contact: filled }), drawer.onClose);
    setKnown([...known, filled]);
  }
  // A single problem is enough to stop the sending; the attempt then only reveals the errors.
  const save = () => (Object.values(problems).some(Boolean) ? setHasTried(true) : send(tidy));

  return (
    <BottomSheet.Standard
      {...drawer}
      title={translate(placeholder)}
      primaryButton={{ label: translate('AP.CO_ALERT.SAVE'), isLoading: isSaving, onPress: save, testID: 'save' }}
      secondaryButton={contact && { label: translate('AP.CO_ALERT.REMOVE'), onPress: () => setIsRemoving(true) }}
    >
      <NotSavedNote outcome={outcome} />
      <TextField
        label={translate('AP.CO_ALERT.NAME')}
        value={typed.name}
        onChange={(name) => setTyped({ ...typed, name })}
        errorMessage={told(problems.name)}
        maxLength={40}
        autoCapitalize="words"
      />
      <Dropdown
        label={translate('AP.CO_ALERT.PREFIX')}
        options={prefixes}
        selectedId={typed.prefix}
        placeholder={typed.prefix || undefined}
        onSelect={(option) => setTyped({ ...typed, prefix: option.id })}
        errorMessage={told(problems.prefix)}
      />
      <TextField
        label={translate('AP.CO_ALERT.NUMBER')}
        value={typed.phoneNumber}
        onChange={(phoneNumber) => setTyped({ ...typed, phoneNumber })}
        errorMessage={told(problems.phoneNumber)}
        keyboardType="phone-pad"
      />
      <QuestionDialog
        isVisible={isRemoving}
        title={translate('AP.CO_ALERT.REMOVE')}
        description={translate('AP.CO_ALERT.REMOVE_SUBTITLE', { name: contact?.name })}
        button={{ label: translate('AP.CO_ALERT.REMOVE'), variant: 'dangerPrimary' }}
        onAnswer={(isConfirmed) => {
          // Either answer closes the question, but the drawer itself stays until the removal has
          // gone through.
          setIsRemoving(false);
          if (isConfirmed) send();
        }}
      />
    </BottomSheet.Standard>
  );
}
