/*
 * Warns when enabled schedules share a room and lets the person choose which one keeps it. On each
 * render sharingRooms finds the first such schedule and its rivals, and useIsLasting holds the
 * note back until the overlap has lasted with no change running. The button opens the drawer; its
 * choice goes to keepOnly, which enables the chosen schedule and hands its rooms and rivals to
 * leaveAll.
 */
import { useEffect, useState } from 'react';
import { ChoiceDrawer } from '@/_shared/blocks/option-drawer/ChoiceDrawer';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { useAppSelector } from '@/app/core/hooks';
import { Spoken } from '@/app/core/Spoken';
import { translate } from '@/app/core/translate';
import { airToWaterSlice } from '../state/airToWaterSlice';
import { rivalsOf, scheduledRooms, sharingRooms } from './model/scheduledRooms';
import { useLeaving } from './useLeaving';

const { changeAtwSchedule } = airToWaterSlice.actions;

/** Rooms join one schedule before they leave the other, and an old response may come before the new one. */
const PASSING_MS = 1000;

/** Whether this has been so for a while without a change under way. */
function useIsLasting(isSo: boolean): boolean {
  const isChanging = useLoader('changeScheduleLoader');
  const [isLasting, setIsLasting] = useState(false);
  // Set while rendering, so the note goes at once when the sharing ends, and the next overlap has
  // to last the full time again.
  if (isLasting && !isSo) setIsLasting(false);
  useEffect(() => {
    // A change under way only holds back the timer: a note already shown stays, and one not yet
    // shown waits the full 1000 ms after the change ends.
    if (!isSo || isChanging) return;
    const timer = setTimeout(() => setIsLasting(true), PASSING_MS);
    return () => clearTimeout(timer);
  }, [isSo, isChanging]);
  return isLasting;
}

/** Says that rooms follow several schedules, whatever the reason, and lets the person choose one. */
export function SharedRoomsNote() {
  const schedules = useAppSelector(airToWaterSlice.selectors.getSchedules);
  const { submit, leaveAll, isSaving, hasFailed } = useLeaving();
  const [isAsking, setIsAsking] = useState(false);
  const sharing = sharingRooms(schedules);
  const isLasting = useIsLasting(sharing.length > 0);
  if (!isLasting) return null;

  /** Another phone may have disabled the chosen one meanwhile. */
  function keepOnly(SK: string | undefined) {
    const chosen = sharing.find((schedule) => schedule.SK === SK);
    if (!chosen) return;
    const rooms = scheduledRooms(chosen);
    // Worked out anew for the chosen one, as `sharing` holds the rivals of its first entry. If A
    // shares one room with B and another with C, choosing B gives only A here, not C.
    const rivals = rivalsOf(chosen, rooms, schedules);
    submit(changeAtwSchedule({ SK, macAddress: chosen.macAddress, active: true }), undefined, () =>
      leaveAll(rooms, rivals),
    );
  }
  const failure = hasFailed ? translate('DS.SETTING.FAILED') : undefined;
  const description = translate('ATW.SCHEDULE.SHARED_ROOMS', { names: sharing.map(({ name }) => name).join(', ') });
  return (
    <>
      <Spoken text={failure ?? description}>
        <InfoBoxStandalone
          type="error"
          title={failure}
          description={description}
          button={{
            label: translate('ATW.SCHEDULE.CHOOSE_ONE'),
            isLoading: isSaving,
            onPress: () => setIsAsking(true),
          }}
        />
      </Spoken>
      <ChoiceDrawer
        isVisible={isAsking}
        title={translate('ATW.SCHEDULE.CHOOSE_ONE')}
        description={translate('ATW.SCHEDULE.CHOOSE_ONE_DESCRIPTION')}
        value={undefined}
        choices={sharing.map(({ SK, name }) => ({ value: SK, label: name }))}
        onConfirm={keepOnly}
        onClose={() => setIsAsking(false)}
      />
    </>
  );
}
