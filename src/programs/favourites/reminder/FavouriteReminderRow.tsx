/*
 * Shows a favourite's reminder as a list row and opens the picker with which it is changed. The
 * saved reminder comes from the store and is read again by `useKeptFresh`, while the person's own
 * choice is held in `wish` from the moment it's submitted until the request succeeds. What the row
 * shows and what a press does follow from these two together with the reading and saving flags.
 */
import { useState } from 'react';
import { useChange } from '@/_shared/blocks/change/useChange';
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { ItemSemantic } from '@/_shared/design-system/components/items/ItemSemantic';
import { ListItem } from '@/_shared/design-system/components/items/ListItem';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { NO_VALUE } from '@/app/core/units';
import type { Reminder } from '@/appliances/favourites/model/Reminder';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { programsSlice } from '../../state/programsSlice';
import { PeriodicalReminderPicker } from './components/PeriodicalReminderPicker';
import { getReminderDataRecap } from './model/periodicalReminder';

const { updateFavoriteReminder, deleteFavoriteReminder } = appliancesSlice.actions;

/** When a favourite reminds of itself, and the way to change that. */
export function FavouriteReminderRow({ favoriteId }: { favoriteId: string }) {
  const dispatch = useAppDispatch();
  // Undefined means that nothing has been read yet, null that the favourite has no reminder. The
  // conditions below rely on that difference.
  const saved = useAppSelector((state) => programsSlice.selectors.getFavoriteCommand(state, favoriteId)?.reminder);
  const isReading = useLoader('retrieveFavoriteReminder');
  const [isPicking, setIsPicking] = useState(false);
  // Kept after a failed request, so that the person can retry without choosing again.
  const [wish, setWish] = useState<Reminder | null>();
  const { submit, isSaving, hasFailed } = useChange({
    textIfLeft: 'SCHEDULES.NOT_SAVED',
  });

  const read = () => void dispatch(programsSlice.actions.retrieveFavoriteReminder(favoriteId));
  // Also when the page is back from below another appliance's: a change may have been confirmed meanwhile.
  useKeptFresh(read, favoriteId);

  function save(data: Reminder | null) {
    // An update needs an id even when no reminder exists yet, or when its id is empty; the
    // favourite's id is used then.
    const id = saved?.id || favoriteId;
    // Switching off a reminder that doesn't exist needs no request.
    if (!data && !saved) return;
    setWish(data);
    submit(
      data ? updateFavoriteReminder({ id, data, favoriteId }) : deleteFavoriteReminder({ reminderId: id, favoriteId }),
      () => setWish(undefined),
    );
  }

  // After a failure the row goes back to the saved reminder, though the picker still opens with
  // the one that couldn't be saved.
  const shown = isSaving ? wish : saved;
  // Reading again in the background doesn't disturb a reminder that is already shown.
  const isWaiting = isSaving || (isReading && !saved);
  // Nothing was read and nothing is under way, as after a failed read. A press then reads again
  // instead of opening the picker, which would start from an empty draft.
  const isUnknown = saved === undefined && wish === undefined && !isWaiting;
  return (
    <>
      <ListItem>
        <ItemSemantic
          title={translate('FAVOURITES.REMINDER')}
          description={getReminderDataRecap(shown) || undefined}
          feedback={shown || isWaiting ? undefined : { label: isUnknown ? NO_VALUE : translate('GLOBALS.GENERAL.OFF') }}
          leadingIcon={{ iconMonochromeName: 'icon.cross.notifications' }}
          interactionType="navigation"
          state={isWaiting ? 'waiting' : hasFailed ? 'failed' : undefined}
          onPress={isUnknown ? read : () => setIsPicking(!isSaving && (!isReading || saved !== undefined))}
          testID="reminder"
        />
      </ListItem>
      <PeriodicalReminderPicker
        isVisible={isPicking}
        reminder={wish ?? saved}
        onSave={save}
        closeDrawer={() => setIsPicking(false)}
      />
    </>
  );
}
