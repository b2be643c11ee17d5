/*
 * Collects what the user types in a bottom sheet, either with a text field for a search or with a
 * number pad for a channel. Both ways of typing share one text state and one submit path, which
 * trims the text, checks the obstacle, hands the text to the caller and then closes. The parent
 * decides through input whether the sheet is visible, so closing means asking the parent with
 * onClose.
 */
import { use, useState } from 'react';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { TellReasonContext } from '@/_shared/design-system/components/TellReasonContext';
import { Typography } from '@/_shared/design-system/components/Typography';
import { SpokenChange } from '@/app/core/Spoken';
import { translate } from '@/app/core/translate';
import { TvNumberPad } from './TvNumberPad';

export type TvDrawerInputType = 'SEARCH' | 'CHANNEL';

interface TvInputDrawerProps {
  input: TvDrawerInputType | undefined;
  /** The reason why nothing can be sent now. Until it can, what was typed is kept. */
  obstacle?: string;
  /**
   * Gets the trimmed text, which is never empty.
   */
  onSubmit: (input: TvDrawerInputType, typed: string) => void;
  onClose: () => void;
}

/** Sends a channel's number, or a search text. */
export function TvInputDrawer({ input, obstacle, onSubmit, onClose }: TvInputDrawerProps) {
  const tellReason = use(TellReasonContext);
  const [typed, setTyped] = useState('');
  // Keeps the content while the drawer slides out.
  const [shown, setShown] = useState<TvDrawerInputType>('CHANNEL');
  // Setting the state during rendering makes React render again at once, before the old content is
  // seen. The comparison with shown prevents an endless loop, and an undefined input leaves shown
  // as it was: after SEARCH is closed, shown is still SEARCH.
  if (input && input !== shown) setShown(input);

  // Clears the text as well, because the component stays mounted and the next opening would
  // otherwise start with the old text.
  const close = () => {
    setTyped('');
    onClose();
  };
  // Blank text is ignored without a message, since the number pad and the keyboard can submit it
  // too. An obstacle is told before anything is cleared, so the user can submit the same text
  // again later. Shown is passed on instead of input, as it is never undefined.
  const submit = () => {
    if (!typed.trim()) return;
    if (obstacle) return tellReason(obstacle);
    onSubmit(shown, typed.trim());
    close();
  };
  const isSearch = shown === 'SEARCH';
  return (
    <BottomSheet.Standard
      isVisible={!!input}
      onClose={close}
      title={translate(`TV.INPUT.${shown}`)}
      primaryButton={
        isSearch
          ? {
              label: translate('TV.KEY.SEARCH'),
              isDisabled: !typed.trim(),
              disabledReason: translate('TV.INPUT.TYPE_FIRST'),
              onPress: submit,
              testID: 'tv-search-submit',
            }
          : undefined
      }
    >
      {isSearch ? (
        <TextField
          label={translate('TV.INPUT.WORDS')}
          value={typed}
          onChange={setTyped}
          autoFocus
          returnKeyType="search"
          onSubmitEditing={submit}
          testID="tv-search"
        />
      ) : (
        <>
          <SpokenChange text={typed}>
            <Typography variant="title_lg" textAlign="center" testID="tv-typed">
              {typed || '–'}
            </Typography>
          </SpokenChange>
          <TvNumberPad
            currentValue={typed}
            onKeyPress={setTyped}
            onCancelPress={() => (typed ? setTyped(typed.slice(0, -1)) : close())}
            onSubmitPress={submit}
          />
        </>
      )}
    </BottomSheet.Standard>
  );
}
