/*
 * Lets the user pick a diffuser level and start it now or save it as a schedule. The level and the
 * custom times are drafts shared by the views, while the view state holds what a single view
 * edits, such as a slot or the seconds of one time. Starting closes the drawer and dispatches a
 * command at once, whereas saving and deleting go through the schedule change, whose outcome is
 * shown in the schedule view. The sanitising level is kept apart: it can be neither started nor
 * saved from here.
 */
import { useState } from 'react';
import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useParameter } from '@/appliances/hooks/useParameter';
import { useScheduleChange } from '@/scheduling/useScheduleChange';
import { DrawerConfirmFooter } from '../components/DrawerConfirmFooter';
import { PurifierDrawer } from '../components/PurifierDrawer';
import { SlotFields, slotProblemOf } from '../components/SlotFields';
import {
  customOf,
  customOfParameters,
  customParams,
  customTimeOf,
  customTimeText,
  isComplete,
  secondsOf,
  type CustomField,
} from '../model/customDiffuser';
import {
  CUSTOM_LEVEL,
  diffuserLevelOf,
  diffuserParams,
  SANITISING_LEVEL,
  scheduledLevelOf,
  type DiffuserLevel,
} from '../model/diffuserLevels';
import { diffuserSlotOf, nextFullHour, proposedSlot, slotToSend, type Slot } from '../model/schedules';
import { airPurifierSlice } from '../state/airPurifierSlice';
import { useOutOfReachReason } from '../../../../components/useOutOfReachReason';
import { CustomTimeWheels } from './CustomTimeWheels';
import { DiffuserInfoContent } from './DiffuserInfoContent';
import { helpAction } from '../components/helpAction';

const { actions, selectors } = airPurifierSlice;

/**
 * Each view carries the draft it needs. Going back replaces the whole view, so an unconfirmed time
 * or an edited slot is dropped.
 */
type DrawerView =
  | { idBody: 'MAIN_VIEW_DIFFUSER' | 'MAIN_VIEW_CUSTOM' | 'INFO' }
  | { idBody: 'SET_TIME_CUSTOM'; field: CustomField; title: string; seconds: number }
  | { idBody: 'MAIN_VIEW_SCHEDULE'; slot: Slot };

interface AromaDiffuserDrawerProps {
  isVisible: boolean;
  onClose: () => void;
  beginsWithSchedule: boolean;
}

/** Starts or schedules a diffuser session. The drawer switches between several views. */
export function AromaDiffuserDrawer({ beginsWithSchedule, ...drawer }: AromaDiffuserDrawerProps) {
  const dispatch = useAppDispatch();
  const change = useScheduleChange();
  const outOfReach = useOutOfReachReason();
  const stored = useAppSelector(selectors.getScheduledPrograms)?.payload;
  const knownOffset = useAppSelector((state) => selectors.getScheduleOffset(state, 'aromaDiffuser'));
  const scheduled = scheduledLevelOf(stored?.aromaDiffuser?.scheduledMode);
  const running = diffuserLevelOf(useParameter('aromaStatus'));
  const reportedCustom = customOfParameters({
    aromaDuration: useParameter('aromaDuration'),
    aromaPumpOn: useParameter('aromaPumpOn'),
    aromaPumpOff: useParameter('aromaPumpOff'),
  });

  // Begins with the scheduled or the running level, depending on how the drawer was opened, and
  // with the first level if there is none. Later reports don't change it, so they can't overwrite
  // the user's choice.
  const [level, setLevel] = useState<DiffuserLevel>((beginsWithSchedule ? scheduled : running) ?? diffuserParams[0]);
  // Like the level, this takes the stored and reported times only on the first render and is a
  // draft from then on.
  const [custom, setCustom] = useState(customOf(stored, reportedCustom));
  // Builds a fresh proposal on each call, from the level and the custom duration of that moment.
  // The known offset is added only if a diffuser slot is stored, since it describes that schedule.
  const scheduleView = (): DrawerView => ({
    idBody: 'MAIN_VIEW_SCHEDULE',
    slot: {
      ...proposedSlot(level, stored, nextFullHour(), custom.duration),
      timezoneOffset: diffuserSlotOf(stored) && knownOffset,
    },
  });
  // The function is passed uncalled, so React runs it once for the first state and not on each
  // render.
  const [view, setView] = useState<DrawerView>(beginsWithSchedule ? scheduleView : { idBody: 'MAIN_VIEW_DIFFUSER' });
  const [isDeleting, setIsDeleting] = useState(false);

  const isCustom = level === CUSTOM_LEVEL;
  // Serves as both the flag and the message. It stays undefined for levels other than custom,
  // whose times don't matter.
  const incomplete = isCustom && !isComplete(custom) ? translate('AP.CUSTOM_MODE.INCOMPLETE') : undefined;
  // Returns a handler for the views that need no draft. The views for a time and for the schedule
  // carry data and are set directly.
  const show = (idBody: 'MAIN_VIEW_DIFFUSER' | 'MAIN_VIEW_CUSTOM' | 'INFO') => () => setView({ idBody });
  // Names the mode of the stored schedule, not the one selected now, because the texts using it
  // tell what would be replaced or deleted.
  const modeName = translate(scheduled ? scheduled.title : 'AP.TITLES.AROMA_DIFFUSER');

  function start() {
    // The drawer can still be rendered after it has been closed, so a second press must not send
    // the command again.
    if (!drawer.isVisible) return;
    drawer.onClose();
    dispatch(isCustom ? actions.sendCustomDiffuser(custom) : actions.setAromaDiffuserParam({ value: level.value }));
  }
  /** Nobody may breathe its mist: it starts only on the page that asks for an empty room, and never by itself. */
  const isSanitising = level === SANITISING_LEVEL;
  // Sends no command; it closes the drawer and leaves the start to the page it opens.
  function toSanitising() {
    drawer.onClose();
    NavigationService.navigate('ApplianceCommandPage');
  }
  // Shared by the main and the custom view. An appliance out of reach is named before incomplete
  // times, as completing them wouldn't make a start possible.
  const startFooter = {
    buttonText: translate('GLOBALS.GENERAL.START'),
    problem: outOfReach ?? incomplete,
    onPressButton: start,
  };

  switch (view.idBody) {
    // Custom and sanitising get a continue button, because the one still needs its times and the
    // other its own page. The remaining levels can be started here or scheduled through the icon.
    case 'MAIN_VIEW_DIFFUSER':
      return (
        <PurifierDrawer
          {...drawer}
          title={translate('AP.TITLES.AROMA_DIFFUSER')}
          description={translate('AP.MODE_DIFFUSER.PETS')}
          action={helpAction(show('INFO'))}
          footer={
            isCustom || isSanitising ? (
              <DrawerConfirmFooter
                buttonText={translate('GLOBALS.GENERAL.CONTINUE')}
                onPressButton={isCustom ? show('MAIN_VIEW_CUSTOM') : toSanitising}
              />
            ) : (
              <DrawerConfirmFooter
                {...startFooter}
                icon={{
                  iconMonochromeName: 'icon.cross.schedule',
                  accessibilityLabel: translate('GLOBALS.GENERAL.SCHEDULE'),
                  // Built at the press, so that the slot fits the level selected by then.
                  onPress: () => setView(scheduleView()),
                }}
              />
            )
          }
        >
          <OneChoice
            choices={diffuserParams.map(({ value, title, description }) => ({
              value,
              label: translate(title),
              description: translate(description),
            }))}
            value={level.value}
            onChange={(value) => setLevel(diffuserLevelOf(value) ?? level)}
            accessibilityLabel={translate('AP.TITLES.AROMA_DIFFUSER')}
          />
        </PurifierDrawer>
      );

    case 'INFO':
      return (
        <PurifierDrawer
          {...drawer}
          title={translate('AP.RUNNING_MODE.DIFFUSER_INFO')}
          onBack={show('MAIN_VIEW_DIFFUSER')}
        >
          <DiffuserInfoContent />
        </PurifierDrawer>
      );

    // An entry of customParams with a field opens the wheels for that time. The entry without one
    // leads to the schedule and stays disabled while a time is missing. The rows with a field stay
    // enabled, or the missing time could not be filled in.
    case 'MAIN_VIEW_CUSTOM':
      return (
        <PurifierDrawer
          {...drawer}
          title={translate(level.title)}
          onBack={show('MAIN_VIEW_DIFFUSER')}
          footer={<DrawerConfirmFooter {...startFooter} />}
        >
          <List.Item>
            {customParams.map(({ field, title, description }) => (
              <Item.Semantic
                key={title}
                title={translate(title)}
                description={translate(description)}
                feedback={field && { label: customTimeText(custom[field]) }}
                interactionType="navigation"
                isEnabledByChildren={!!field || !incomplete}
                disabledReason={incomplete}
                onPress={() =>
                  setView(
                    field
                      ? { idBody: 'SET_TIME_CUSTOM', field, title, seconds: secondsOf(custom[field]) }
                      : scheduleView(),
                  )
                }
              />
            ))}
          </List.Item>
        </PurifierDrawer>
      );

    // The wheels change only the seconds held in this view. They reach the custom times on
    // confirmation, and a total of 0 is refused with a message.
    case 'SET_TIME_CUSTOM':
      return (
        <PurifierDrawer
          {...drawer}
          title={translate(view.title)}
          onBack={show('MAIN_VIEW_CUSTOM')}
          footer={
            <DrawerConfirmFooter
              buttonText={translate('GLOBALS.GENERAL.CONFIRM')}
              problem={view.seconds > 0 ? undefined : translate('AP.CUSTOM_MODE.TOO_SHORT')}
              onPressButton={() => {
                // Replaces the edited time alone and keeps the others, then returns to the list,
                // which shows the new value.
                setCustom({ ...custom, [view.field]: customTimeOf(view.field, view.seconds) });
                setView({ idBody: 'MAIN_VIEW_CUSTOM' });
              }}
            />
          }
        >
          <CustomTimeWheels
            field={view.field}
            value={view.seconds}
            onChange={(seconds) => setView({ ...view, seconds })}
          />
        </PurifierDrawer>
      );

    case 'MAIN_VIEW_SCHEDULE': {
      // Rebuilt on each render, so saving sends the slot as it is displayed. The mode is given by
      // the title key of the level, not by its value, and custom times are added only for the
      // custom level.
      const schedule = { ...slotToSend(view.slot), scheduledMode: level.title, custom: isCustom ? custom : undefined };
      const remove = {
        iconMonochromeName: 'icon.cross.delete',
        accessibilityLabel: translate('GLOBALS.GENERAL.DELETE_SCHEDULE'),
        // Opens the question only; the deletion is sent when that is confirmed.
        onPress: () => setIsDeleting(true),
      } as const;
      // For the sanitising level the slot fields are left out and the footer offers only deletion.
      // Other levels can be saved, with a delete icon if a slot is stored. If mid is scheduled and
      // soft is selected, for example, the description says that mid will be replaced. A problem
      // with the slot is shown before incomplete custom times, and onClose is handed to submit
      // instead of being called here.
      return (
        <PurifierDrawer
          {...drawer}
          title={translate('AP.DASHBOARD.AROMA_SESSION', { level: translate(level.title) })}
          description={
            isSanitising
              ? translate('AP.MODE_DIFFUSER.SANITISES_BY_ITSELF')
              : scheduled && scheduled !== level
                ? translate('AP.MODE_DIFFUSER.REPLACES', { mode: modeName })
                : undefined
          }
          onBack={show(isCustom ? 'MAIN_VIEW_CUSTOM' : 'MAIN_VIEW_DIFFUSER')}
          footer={
            isSanitising ? (
              <DrawerConfirmFooter
                buttonText={remove.accessibilityLabel}
                isLoading={change.isSaving}
                onPressButton={remove.onPress}
              />
            ) : (
              <DrawerConfirmFooter
                buttonText={translate('GLOBALS.GENERAL.SAVE_SCHEDULE')}
                problem={slotProblemOf(view.slot) ?? incomplete}
                isLoading={change.isSaving}
                icon={diffuserSlotOf(stored) && remove}
                onPressButton={() =>
                  change.submit(actions.sendScheduleAP({ ...schedule, type: 'aromaDiffuser' }), drawer.onClose)
                }
              />
            )
          }
        >
          <NotSavedNote outcome={change.outcome} />
          {!isSanitising && <SlotFields slot={view.slot} onChange={(slot) => setView({ ...view, slot })} />}
          <QuestionDialog
            isVisible={isDeleting}
            title={translate('AP.AROMA_MODAL.DELETE_SCHEDULATION', { mode: modeName })}
            description={translate('AP.AROMA_MODAL.DELETE_SCHEDULATION_SUBTITLE')}
            button={{ label: translate('AC.PROGRAM_SCHEDULE.POPUP_DELETE_CONFIRM'), variant: 'dangerPrimary' }}
            cancelLabel={translate('GLOBALS.GENERAL.NO_I_DONT_EXTENDED')}
            onAnswer={(isConfirmed) => {
              // Either answer hides the question. A confirmation removes the stored diffuser
              // schedule, whatever level is selected in the drawer.
              setIsDeleting(false);
              if (isConfirmed) change.submit(actions.deleteSchedulation('aromaDiffuser'), drawer.onClose);
            }}
          />
        </PurifierDrawer>
      );
    }
  }
}
