/*
 * Provides two pages for the shopping habit: the full setup, and a shorter one that changes the
 * days alone. The setup first waits for its data and a location check, then shows either the steps
 * or the request for location access. The shorter page edits a draft and saves it together with
 * the rest of the stored profile. Both save through the same action and share the info sheet.
 */
import { useChange } from '@/_shared/blocks/change/useChange';
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { useDraft } from '@/_shared/blocks/draft-page/useDraft';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useClosePage } from '@/app/core/useClosePage';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { refrigeratorSlice } from '../../state/refrigeratorSlice';
import { useLocationRemedy } from '../consent/useLocationRemedy';
import { allowsShopping } from '../model/locationAccess';
import { isChosen, weekOf } from '../model/shoppingDays';
import { useModesStatus } from '../modes/useModesStatus';
import { useProfileHabitPermission } from '../useProfileHabitPermission';
import { DayList } from './DayList';
import { PositionTracking } from './PositionTracking';
import { ProfileHabit } from './ProfileHabit';
import { ShoppingDrawerInfo } from './ShoppingDrawerInfo';
import { useHabitSetup } from './useHabitSetup';

const { actions, selectors } = refrigeratorSlice;

/**
 * The sheet is open as long as the route's openInfo param is true, so closing it means resetting
 * the param.
 */
const closeInfo = () => NavigationService.setParams<'ProfileHabitRefrigerator'>({ openInfo: false });

/**
 * The setup hook is called here and not in ProfileHabit, so the answers and the step survive if
 * access is lost and regained midway. The hooks all run before the first return, as React needs
 * the same order on each render.
 */
function Content() {
  const { status, onRetry } = useModesStatus('SHOPPING');
  // Until one check has been made, the access in the state says nothing yet. Without this count,
  // the page asking for access could flash up for people who have already allowed it.
  const isChecked = useAppSelector(selectors.getLocationChecks) > 0;
  const isAllowed = allowsShopping(useAppSelector(selectors.getLocationAccess));
  const { description, button } = useLocationRemedy();
  const setup = useHabitSetup();
  useProfileHabitPermission();

  // A status from the data takes precedence over the loading state of the location check, so a
  // failure is shown even if no check has finished.
  if (status || !isChecked) return <PageFrame status={status ?? 'loading'} onRetry={onRetry} />;
  if (isAllowed) return <ProfileHabit {...setup} />;
  return (
    <PositionTracking
      image="proactive-position"
      description={translate(description)}
      textButton={button.label}
      handleOnPress={button.onPress}
    />
  );
}

/**
 * The sheet sits beside the content, so it can be opened whether the page is loading, asking for
 * access or showing the steps.
 */
export function ProfileHabitContainer() {
  const { openInfo = false } = useKuvRoute<'ProfileHabitRefrigerator'>().params ?? {};
  return (
    <>
      <Content />
      <ShoppingDrawerInfo isOpen={openInfo} onClose={closeInfo} />
    </>
  );
}

/** Only edits the shopping days of an existing profile. */
export function ProfileHabitQuestionTwo() {
  const { openInfo = false } = useKuvRoute<'ProfileHabitQuestionTwoRefrigerator'>().params ?? {};
  const page = useModesStatus('SHOPPING');
  // The saved profile is spread first when saving and the draft second, so only the days are
  // replaced and the places and modes are kept.
  const saved = useAppSelector(selectors.habitProfileInfo);
  const draft = useDraft({ shoppingDays: weekOf(saved.shoppingDays) });
  // The remaining fields of the change are passed to the page, which shows the progress and
  // outcome of saving.
  const { submit, ...saving } = useChange();
  const closePage = useClosePage();
  // If isChosen holds for none of these days, the page gets a problem text instead of undefined.
  // Closing is handed to submit, so it isn't tied to the press itself.
  const { shoppingDays: days } = draft.values;
  return (
    <>
      <DraftPage
        {...page}
        {...saving}
        draft={draft}
        onSave={(values) => submit(actions.saveProfileHabitInfo({ ...saved, ...values }), closePage)}
        saveLabel={translate('REF.PROFILE_HABIT.SAVE')}
        problem={days.some(isChosen) ? undefined : translate('REF.PROFILE_HABIT.CHOOSE_A_DAY')}
      >
        <DayList days={days} onChange={(shoppingDays) => draft.change({ shoppingDays })} />
      </DraftPage>
      <ShoppingDrawerInfo isOpen={openInfo} onClose={closeInfo} />
    </>
  );
}
