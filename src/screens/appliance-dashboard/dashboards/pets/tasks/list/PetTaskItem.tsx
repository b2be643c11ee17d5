/*
 * Draws a task as a card that opens its detail page and, if the task is due, has buttons for
 * marking it as done and postponing it. A task that isn't on a past day is also wrapped for
 * swiping to the left. Button and swipe share one postpone function, which may ask for
 * confirmation first. All changes go through the same submit, and its saving and failed states are
 * shown on the card.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { SwipeWrapper } from '@/_shared/design-system/components/items/SwipeWrapper';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import { useIsLargeText } from '@/_shared/design-system/components/useIsLargeText';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import type { PetTask } from '@/services/model/records/PetTask';
import { petsSlice } from '../../state/petsSlice';
import { usePetChange } from '../../components/usePetChange';
import { canPostpone, isDueOn, isPlannedNextDay, isPlannedOn, taskTexts } from '../model/taskList';
import { PetInfoWithIcon } from './PetInfoWithIcon';
import { TaskAction } from './TaskAction';

const { postponePetTask, updatePetTaskActiveStatus } = petsSlice.actions;

interface PetTaskItemProps {
  task: PetTask;
  today: string;
  /** The day, if it's over. */
  pastDay?: string;
  /** The past day can't be marked any more. */
  isClosed?: boolean;
  /** What tells it from others, such as its pet. */
  which?: string;
}

/** A task that can be marked as done on its day, or postponed by a day with a button or a swipe. */
export function PetTaskItem({ task, today, pastDay, isClosed, which }: PetTaskItemProps) {
  // A missing isDone has to become false, as TaskAction takes undefined to mean a plain button
  // instead of a checkbox.
  const { id, isDone = false } = task;
  const { submit, isSaving, hasFailed } = usePetChange(id);
  const { name, description } = taskTexts(task);
  // The buttons of several rows share their visible labels, so their spoken ones name the task
  // with what tells it apart, such as "Ear drops (Luna)".
  const spokenName = which ? `${name} (${which})` : name;
  const isLargeText = useIsLargeText();
  const isDue = isDueOn(task, today);
  // If canPostpone is false for a task that isn't on a past day, the button stays visible but is
  // disabled with a reason, and the swipe is turned off.
  const mayPostpone = !pastDay && canPostpone(task);
  const [isAsking, setIsAsking] = useState(false);
  // If the task is planned for the next day anyway, postponing it amounts to leaving out this
  // occurrence, so the question comes first. Otherwise the action is sent at once.
  const postpone = () => (isPlannedNextDay(task) ? setIsAsking(true) : submit(postponePetTask(id)));
  const isToday = isPlannedOn(task, today);
  // "Tomorrow" is only right for a task planned for today. With a reminder on 2026-03-20 and the
  // next date 2026-03-27, the general word is used instead.
  const postponeLabel = translate(isToday ? 'GLOBALS.GENERAL.TOMORROW' : 'PET.TASKS.POSTPONE');
  // The card is the same with and without the swipe. On a closed day the checkbox appears only if
  // the task is done, and then it's disabled with a reason. A closed day that wasn't done has no
  // actions, though a due one keeps its bar.
  const row = (
    <CardFrame
      flexDirection={isLargeText ? 'column' : 'row'}
      borderRadius={16}
      opacity={isSaving ? 0.6 : 1}
      testID={`task-${id}`}
    >
      {isDue && !isDone && <View style={styles.bar} />}
      <CustomPressable
        onPress={() => NavigationService.navigate('PetTaskDetail', { taskId: id, day: pastDay })}
        style={[styles.texts, !isLargeText && styles.wide]}
      >
        <ItemCore title={name} description={description} state={hasFailed ? 'failed' : undefined} />
        <PetInfoWithIcon category={task.category} frequencyType={task.frequencyType} which={which} />
      </CustomPressable>
      {isDue && (!isClosed || isDone) && (
        <View style={isLargeText ? styles.below : styles.actions}>
          <TaskAction
            icon="icon.common.check"
            label={translate('GLOBALS.GENERAL.DONE')}
            accessibilityLabel={translate('PET.TASKS.TICK_OFF', { name: spokenName })}
            isDone={isDone}
            disabledReason={isClosed ? translate('PET.TASKS.LATEST_ONLY') : undefined}
            onPress={() => submit(updatePetTaskActiveStatus({ id, newStatus: !isDone }))}
          />
          {!pastDay && !isDone && (
            <TaskAction
              icon="icon.cross.time"
              label={postponeLabel}
              accessibilityLabel={
                isToday ? translate('PET.TASKS.POSTPONE_TASK', { name: spokenName }) : `${postponeLabel}: ${spokenName}`
              }
              disabledReason={mayPostpone ? undefined : translate('PET.TASKS.LAST_DAY')}
              onPress={postpone}
            />
          )}
        </View>
      )}
    </CardFrame>
  );
  // The swipe is also off while a change is being saved, so that swiping again can't send a second
  // postponement.
  return (
    <>
      {pastDay ? (
        row
      ) : (
        <SwipeWrapper
          disableToRight
          disableToLeft={isSaving || !mayPostpone}
          swipeToLeft={{
            iconMonochromeName: 'icon.cross.time',
            label: postponeLabel.toUpperCase(),
            onSwipeComplete: postpone,
          }}
        >
          {row}
        </SwipeWrapper>
      )}
      {isAsking && (
        <QuestionDialog
          title={translate('PET.TASKS.LEAVE_OUT_TITLE', { name: spokenName })}
          description={translate('PET.TASKS.LEAVE_OUT_DESCRIPTION')}
          button={{ label: translate('PET.TASKS.LEAVE_OUT') }}
          onAnswer={(isConfirmed) => {
            // The dialog is closed by either answer, and only a confirmation sends the action.
            setIsAsking(false);
            if (isConfirmed) submit(postponePetTask(id));
          }}
        />
      )}
    </>
  );
}

/**
 * Side by side, the texts take three parts of the width and the actions one. With large text the
 * card is a column, so both lose their flex and the actions form a row below. The bar is
 * positioned absolutely and takes no space from the texts.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', zIndex: 1, start: 0, top: 0, bottom: 0, width: 6, backgroundColor: colors.veniceBlu },
  texts: { gap: 8, padding: 16 },
  wide: { flex: 3 },
  actions: { flex: 1, justifyContent: 'space-evenly', paddingVertical: 8, paddingEnd: 8 },
  below: { flexDirection: 'row', justifyContent: 'space-evenly', paddingBottom: 8 },
});
