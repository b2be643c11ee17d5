/*
 * Draws one notice of the history, with its texts, swipes and up to two buttons. Texts and labels
 * are translated with variables of the entry and its appliance. Whether a button may still send a
 * command depends on the notice's age and on the appliance's present run. While entries are being
 * chosen, the swipes and buttons are off and a press toggles the checkbox. Changes go to the store
 * through `changeHistory`, and the new state comes back in `entry`.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Checkbox } from '@/_shared/design-system/components/input/Checkbox';
import { Item } from '@/_shared/design-system/components/items/Item';
import { SwipeWrapper } from '@/_shared/design-system/components/items/SwipeWrapper';
import { timeOfDay, timeText } from '@/app/core/dates';
import { DAY_MS } from '@/app/core/durations';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { timeOf } from '@/app/core/timeOf';
import { translate } from '@/app/core/translate';
import { useNow } from '@/app/core/useNow';
import { screenOfRoute } from '@/app/frame/navigation/model/linkTarget';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { hasBegunSince } from '@/appliances/model/presentRun';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { changeHistory } from '../../history/changeHistory';
import { actionOf } from '../../manager/confirmNotice';
import { opensPage, sendsCommand, type NotificationAction } from '../../model/NotificationAction';
import { idOf, type NotificationEntry } from '../../model/notificationRecords';
import { noticeVariables } from '../../model/noticeVariables';
import { notificationsSlice } from '../../state/notificationsSlice';
import { leadingIconOf } from '../model/leadingIconOf';

const { deleteNotification, setAsReadNotification } = notificationsSlice.actions;

/** For a page that the app has, if the notice has no label. */
const pageLabelOf = (action: NotificationAction | undefined) =>
  action && opensPage(action) && (action.type === 'REDUX_ACTION' || screenOfRoute(action.screen ?? ''))
    ? 'GLOBALS.GENERAL.DETAILS'
    : undefined;

interface HistoryRowProps {
  entry: NotificationEntry;
  /** Given while several entries are being chosen. */
  choice?: { isSelected: boolean; toggle: () => void };
}

export function HistoryRow({ entry, choice }: HistoryRowProps) {
  const dispatch = useAppDispatch();
  const applianceLabel = useAppSelector((state) =>
    getApplianceLabel(appliancesSlice.selectors.getAppliance(state, entry.macAddress ?? '')),
  );
  // Exactly one day isn't old yet. The comparison is handed to `useNow` as a function, so the row
  // depends on its outcome and not on the time itself.
  const isOld = useNow((now) => now - timeOf(entry.date) > DAY_MS);
  // A notice is past after a day, or earlier if the appliance has begun another run since. A
  // command such as stopping would then hit a run that the notice wasn't about.
  const isPast = useAppSelector(
    (state) =>
      isOld ||
      hasBegunSince(timeOf(entry.date), appliancesSlice.selectors.getPresentRun(state, entry.macAddress ?? '')),
  );
  // Button labels go through this too, so they can hold the same variables as title and message.
  const text = (key: string) => translate(key, noticeVariables(entry, applianceLabel));
  const shown = {
    title: text(entry.title),
    message: text(entry.message),
    date: timeText(timeOfDay(entry.date)),
    leadingIcon: { iconMonochromeName: leadingIconOf(entry.type) },
    isRead: entry.readed,
  };

  // Does nothing for an entry that is already read, so the buttons can call it without sending a
  // needless change.
  const read = () => {
    if (!entry.readed) dispatch(changeHistory(setAsReadNotification({ id: idOf(entry), title: entry.title })));
  };
  // Gives no button while choosing, without a label or an action, or for a command whose time is
  // past. Actions that only open a page stay available however old the notice is.
  const buttonOf = (label: string | undefined, action: NotificationAction | undefined) => {
    if (choice || !label || !action || (isPast && sendsCommand(action))) return undefined;
    const onPress = () => {
      // Marked as read first, so the entry is taken care of before the action leads to another
      // page.
      read();
      dispatch(actionOf(entry, action));
    };
    return { label: text(label), onPress };
  };
  // `||` instead of `??`, so an empty label is replaced as well. If the action opens no page that
  // the app has, there is no label and hence no button.
  const primary = buttonOf(entry.confirmLabel || pageLabelOf(entry.confirmAction), entry.confirmAction);
  // Copied with `isAside`, so that whatever handles the action can tell it from the primary one. A
  // missing action stays undefined and gives no button. There is no label to fall back on here.
  const secondary = buttonOf(entry.cancelLabel, entry.cancelAction && { ...entry.cancelAction, isAside: true });

  // The same elements in both states: replacing them in all rows takes long.
  return (
    <Box flexDirection="row" alignItems="center">
      {choice && (
        <Checkbox label="" accessibilityLabel={shown.title} isSelected={choice.isSelected} onPress={choice.toggle} />
      )}
      <Box flex={1}>
        <SwipeWrapper
          swipeToRight={{ onSwipeComplete: () => dispatch(changeHistory(deleteNotification([idOf(entry)]))) }}
          swipeToLeft={{ onSwipeComplete: read }}
          disableAllSwipe={choice !== undefined}
          disableToRight={entry.deletable === false}
          disableToLeft={entry.readed}
        >
          <Item.Notification
            {...shown}
            onPress={choice?.toggle ?? (entry.readed ? undefined : read)}
            primaryAction={primary && { ...primary, variant: 'secondary' }}
            secondaryAction={secondary && { ...secondary, variant: 'ghost' }}
          />
        </SwipeWrapper>
      </Box>
    </Box>
  );
}
