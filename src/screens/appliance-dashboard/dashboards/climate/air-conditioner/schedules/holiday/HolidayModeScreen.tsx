/*
 * Lets a person plan, change or switch off the holiday of the active unit. The form starts once
 * the holiday is loaded and edits a draft of its two moments, from which the problem, the number
 * of skipped schedules and the affected energy plans are worked out. Saving may first ask up to
 * two questions: whether to go on although the plans couldn't be read, and whether a plan that
 * would start the unit may be ended. Both saving and switching off go through `save`, which sends
 * the change and closes the page on success.
 */
import { useState } from 'react';
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { useDraft } from '@/_shared/blocks/draft-page/useDraft';
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useClosePage } from '@/app/core/useClosePage';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { useParameter } from '@/appliances/hooks/useParameter';
import { useNotification } from '@/notifications/useNotification';
import { airConditionerSlice } from '@/scheduling/state/airConditionerSlice';
import { useScheduleChange } from '@/scheduling/useScheduleChange';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import type { HolidayMode as Holiday } from '@/services/model/records/schedules';
import { StaleWhileOffline } from '../../../../../components/StaleWhileOffline';
import { getIsRunning, getSchedulesOfGroups } from '../../state/unitFacts';
import { AlertLine } from '../AlertLine';
import { heldBackBy, holidayProblem, holidayStage, proposedHoliday } from '../model/holidayRules';
import { HolidayBound } from './HolidayBound';
import { useEnergyPlans } from './useEnergyPlans';
import { useHoliday } from './useHoliday';

const { actions, selectors } = airConditionerSlice;

/**
 * The ids are the keys of the holiday's times: they pick the value, name the changed field in the
 * draft and serve as test ids.
 */
const ends = [
  { id: 'dateISOstart', label: 'AC.HOLIDAY_MODE.LEAVING' },
  { id: 'dateISOend', label: 'AC.HOLIDAY_MODE.RETURNING' },
] as const;

const planQuestions = {
  unread: { title: 'AC.HOLIDAY_MODE.PLAN_UNREAD_TITLE', description: 'AC.HOLIDAY_MODE.PLAN_UNREAD' },
  ends: { title: 'AC.DASHBOARD.SMART_GRID_POPUP_CHANGE_PROGRAM_TITLE', description: 'SMART_ENERGY.HOLIDAY.ENDS_PLAN' },
};

/** The holiday, during which the active unit's schedules are paused. */
export function HolidayMode() {
  // The form is a component of its own so that its draft is created from the loaded holiday and
  // not from an empty one.
  const macAddress = useMacAddress();
  const { holiday, status, retry } = useHoliday(macAddress);
  if (holiday) return <HolidayForm macAddress={macAddress} holiday={holiday} />;
  return <PageFrame title={translate('CLIMATE_MENU.HOLIDAY')} status={status} onRetry={retry} />;
}

function HolidayForm({ macAddress, holiday }: { macAddress: string; holiday: Holiday }) {
  const { toastMessageV2 } = useNotification();
  const { submit, ...saving } = useScheduleChange();
  const closePage = useClosePage();
  const now = usePresentMinute();
  // Frozen so that the proposal doesn't move with the clock. Opened at 9:50 it proposes 10:00;
  // worked out again at 10:05 it would become 11:00.
  const [openedAt] = useState(now);
  const draft = useDraft(proposedHoliday(holiday, openedAt));
  const times = draft.values;
  // Counted inside the selector, so a render follows when the number changes and not whenever a
  // new array is built. The unit's own schedules and those of its groups both count, against the
  // drafted times and not the stored ones.
  const count = useAppSelector((state) => {
    const own = Object.values(selectors.getACScheduledPrograms(state)).flat();
    return heldBackBy(times, [...own, ...getSchedulesOfGroups(state, macAddress)], now).length;
  });

  // Frost protection is meant for an empty home.
  const protectsFromFrost = useParameter('10degreeHeatingStatus') === '1';
  const isRunning = useAppSelector((state) => getIsRunning(state, macAddress)) && !protectsFromFrost;
  // Given the drafted times, because moving the start can decide whether a plan is over before the
  // holiday begins.
  const plans = useEnergyPlans(macAddress, times);
  // Kept apart from `isAsking`, so the dialog has valid texts even while it's hidden. The initial
  // value is just a placeholder until `ask` sets one.
  const [question, setQuestion] = useState<keyof typeof planQuestions>('ends');
  const [isAsking, setIsAsking] = useState(false);

  // `told` is the text key of the toast, which appears together with closing the page and not
  // before the change has succeeded.
  const save = (changed: Holiday, told: string, next?: () => void) => {
    const onSaved = () => {
      toastMessageV2('', { text: translate(told) });
      closePage();
    };
    submit(actions.setHolidayMode(changed), onSaved, next);
  };
  // The drafted times are saved as active. Ending the plans is handed over as `next` only if there
  // is one that would start the unit.
  const begin = () =>
    save({ ...times, isActive: true }, 'AC.HOLIDAY_MODE.SAVED', plans.startUnit ? plans.end : undefined);
  const ask = (next: typeof question) => {
    setQuestion(next);
    setIsAsking(true);
  };
  const beginOrAsk = () => (plans.startUnit ? ask('ends') : begin());
  // Declining 'ends' just closes the dialog, while declining 'unread' reads the plans again.
  // Confirming 'unread' may lead straight to the second question, so the dialog must be closed
  // first: the later `setIsAsking(true)` then wins and keeps it open.
  function answer(isConfirmed: boolean) {
    setIsAsking(false);
    if (question === 'ends') return isConfirmed && begin();
    if (isConfirmed) beginOrAsk();
    else plans.readAgain();
  }
  const switchOff = {
    label: translate('AC.HOLIDAY_MODE.SWITCH_OFF'),
    // Sends the stored holiday and not the draft, so unsaved changes to the times are left out.
    onPress: () => save({ ...holiday, isActive: false }, 'AC.HOLIDAY_MODE.SWITCHED_OFF'),
    testID: 'end-holiday',
  };
  // A problem takes precedence over the note on skipped schedules, so one of the two lines is
  // shown at most. The note isn't passed to the page as a problem. With no problem and a count of
  // 0 the warning is false and no line appears.
  const problem = holidayProblem(times, now);
  const warning = problem ?? (count > 0 && 'AC.HOLIDAY_MODE.HELD_BACK');
  return (
    <DraftPage
      {...saving}
      title={translate('CLIMATE_MENU.HOLIDAY')}
      subtitle={translate('AC.HOLIDAY_MODE.SUBTITLE')}
      draft={draft}
      saveLabel={translate('AC.HOLIDAY_MODE.SAVE')}
      problem={problem && translate(problem)}
      onSave={() => (plans.areUnread ? ask('unread') : beginOrAsk())}
      removeButton={holidayStage(holiday, now) === 'none' ? undefined : switchOff}
    >
      <StaleWhileOffline />
      {ends.map(({ id, label }) => (
        <HolidayBound
          key={id}
          title={translate(label)}
          value={times[id]}
          onChange={(moment) => draft.change({ [id]: moment })}
          testID={id}
        />
      ))}
      {!!warning && <AlertLine text={translate(warning, { count })} />}
      {isRunning && <AlertLine text={translate('AC.HOLIDAY_MODE.IS_RUNNING')} />}
      <QuestionDialog
        isVisible={isAsking}
        title={translate(planQuestions[question].title)}
        description={translate(planQuestions[question].description)}
        button={{ label: translate('AC.HOLIDAY_MODE.SAVE') }}
        onAnswer={answer}
      />
    </DraftPage>
  );
}
