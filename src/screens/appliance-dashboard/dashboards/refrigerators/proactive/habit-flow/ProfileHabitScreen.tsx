import { useChange } from '@/_shared/blocks/change/useChange';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { useDraft } from '@/_shared/blocks/draft-page/useDraft';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { refrigeratorSlice } from '../../state/refrigeratorSlice';
import { useLocationRemedy } from '../consent/useLocationRemedy';
import { allowsShopping } from '../model/locationAccess';
import { ProfileHabitStep } from '../model/routes';
import { isChosen, weekOf } from '../model/shoppingDays';
import { useModesStatus } from '../modes/useModesStatus';
import { useProfileHabitPermission } from '../useProfileHabitPermission';
import { DayList } from './DayList';
import { ExitQuestion } from './ExitQuestion';
import { PositionTracking } from './PositionTracking';
import { ProfileHabit } from './ProfileHabit';
import { quitHabitFlow } from './quitHabitFlow';
import { ShoppingDrawerInfo } from './ShoppingDrawerInfo';

const { actions, selectors } = refrigeratorSlice;

const closeInfo = () => NavigationService.setParams<'ProfileHabitRefrigerator'>({ openInfo: false });

function Content() {
  const { status, onRetry } = useModesStatus('SHOPPING');
  const isChecked = useAppSelector(selectors.getLocationChecks) > 0;
  const isAllowed = allowsShopping(useAppSelector(selectors.getLocationAccess));
  const { description, button } = useLocationRemedy();
  useProfileHabitPermission();

  if (status || !isChecked) return <PageFrame status={status ?? 'loading'} onRetry={onRetry} />;
  if (isAllowed) return <ProfileHabit />;
  return (
    <PositionTracking
      image="proactive-position"
      description={translate(description)}
      textButton={button.label}
      handleOnPress={button.onPress}
    />
  );
}

export function ProfileHabitContainer() {
  const { openInfo = false, step } = useKuvRoute<'ProfileHabitRefrigerator'>().params ?? {};
  return (
    <>
      <Content />
      <ShoppingDrawerInfo isOpen={openInfo} onClose={closeInfo} />
      <ExitQuestion isUnsaved={step !== ProfileHabitStep.confirmation} />
    </>
  );
}

/** Only edits the shopping days of an existing profile. */
export function ProfileHabitQuestionTwo() {
  const { openInfo = false } = useKuvRoute<'ProfileHabitQuestionTwoRefrigerator'>().params ?? {};
  const page = useModesStatus('SHOPPING');
  const saved = useAppSelector(selectors.habitProfileInfo);
  const { values, change, isChanged } = useDraft({ shoppingDays: weekOf(saved.shoppingDays) });
  const { submit, isSaving, hasFailed } = useChange();
  const buttonPrimary = {
    label: translate('REF.PROFILE_HABIT.SAVE'),
    isDisabled: !values.shoppingDays.some(isChosen),
    disabledReason: translate('REF.PROFILE_HABIT.CHOOSE_A_DAY'),
    isLoading: isSaving,
    onPress: () => submit(actions.saveProfileHabitInfo({ ...saved, ...values }), quitHabitFlow),
  };
  return (
    <>
      <PageFrame {...page} buttons={page.status ? undefined : { buttonPrimary }}>
        {hasFailed && <NotSavedNote />}
        <DayList days={values.shoppingDays} onChange={(shoppingDays) => change({ shoppingDays })} />
      </PageFrame>
      <ExitQuestion isUnsaved={isChanged} />
      <ShoppingDrawerInfo isOpen={openInfo} onClose={closeInfo} />
    </>
  );
}
