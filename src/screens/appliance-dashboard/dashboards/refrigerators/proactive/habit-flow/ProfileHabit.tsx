/*
 * Leads through choosing places, choosing days, a summary and a confirmation. The step number
 * selects both the content and the primary button, while the answers and the step itself live in
 * the caller's setup hook. The next buttons only move the step, and the summary's button submits
 * the whole profile. Once that has gone through, the interaction is tracked and the confirmation
 * appears.
 */
import { StyleSheet } from 'react-native';
import { useChange } from '@/_shared/blocks/change/useChange';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { LeaveQuestion } from '@/_shared/blocks/draft-page/useLeaveQuestion';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import { CurrentStepIndicator } from '@/_shared/kuv-ui/components/search/CurrentStepIndicator';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { mixpanelCtaInteraction } from '@/appliances/analytics/events';
import { MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';
import { Entrance } from '../../../../frame/components/Entrance';
import { refrigeratorSlice } from '../../state/refrigeratorSlice';
import { ProfileHabitStep } from '../model/routes';
import { isChosen } from '../model/shoppingDays';
import { DayList } from './DayList';
import { ShoppingEnd } from './ShoppingEnd';
import { Summary } from './Summary';
import { SuperMarketList } from './SuperMarketList';
import type { useHabitSetup } from './useHabitSetup';

const { actions } = refrigeratorSlice;
/**
 * These values index the buttons below and are moved by adding or subtracting one, so they have to
 * run from 0 to 3 in this order.
 */
const { question_where, question_when, summary, confirmation } = ProfileHabitStep;
/**
 * The page's key changes with the step, which mounts the content anew and lets this fade play for
 * each step.
 */
const STEP_ENTERING = { duration: 200, opacity: [0, 1] } as const;

/** The four steps of the setup. Nothing is saved until the summary is confirmed. */
export function ProfileHabit({ profile, change, toggle, step, setStep }: ReturnType<typeof useHabitSetup>) {
  const { submit, isSaving, hasFailed, outcome } = useChange();
  const finish = () => {
    mixpanelCtaInteraction({ ctaType: MixpanelCtaTypes.ACTIVATE_PROACTIVE_TEMPERATURE });
    setStep(confirmation);
  };
  // The first step has nothing before it, and after the confirmation the profile is already saved,
  // so neither offers a way back.
  const mayGoBack = step === question_when || step === summary;

  // The reason is a text key that explains to the person why the button is disabled.
  const next = (isAnswered: boolean, reason: string): ButtonRecord => ({
    label: translate('GLOBALS.GENERAL.NEXT'),
    isDisabled: !isAnswered,
    disabledReason: translate(reason),
    onPress: () => setStep(step + 1),
  });
  // One primary button per step, in step order. At step 1, for instance, buttons[1] is the one
  // that needs a chosen day. Adding a step means adding an entry at the same position, and the
  // indicator's count follows from the length.
  const buttons: ButtonRecord[] = [
    next(profile.shoppingPlaces.length > 0, 'REF.PROFILE_HABIT.CHOOSE_A_PLACE'),
    next(profile.shoppingDays.some(isChosen), 'REF.PROFILE_HABIT.CHOOSE_A_DAY'),
    {
      label: translate('REF.PROFILE_HABIT.SAVE'),
      isLoading: isSaving,
      // The finish callback is handed to submit instead of being called here, so the tracking and
      // the confirmation follow the save and not the press. Until then the summary stays, with its
      // note for the outcome.
      onPress: () => submit(actions.saveProfileHabitInfo(profile), finish),
    },
    { label: translate('GLOBALS.GENERAL.DONE'), onPress: NavigationService.goBack },
  ];
  const back = { label: translate('REF.PROFILE_HABIT.PREVIOUS'), onPress: () => setStep(step - 1) };

  // The indicator receives 0, 1, 2 and then 4 instead of 3, which puts it past the last of the
  // four steps, so that the confirmation counts as completed. Leaving is questioned on each step
  // before the confirmation, even if no answer has been given yet.
  return (
    // The key resets the scroll position for each step, and when the error message appears.
    <PageFrame
      key={`${step} ${hasFailed}`}
      buttons={{ buttonPrimary: buttons[step], buttonSecondary: mayGoBack ? back : undefined }}
    >
      <CurrentStepIndicator
        stepsNumber={buttons.length}
        currentStepIndex={step === confirmation ? buttons.length : step}
      />
      {step === summary && <NotSavedNote outcome={outcome} />}
      <Entrance entering={STEP_ENTERING} style={styles.step}>
        {step === question_where && <SuperMarketList chosen={profile.shoppingPlaces} onToggle={toggle} />}
        {step === question_when && (
          <DayList days={profile.shoppingDays} onChange={(shoppingDays) => change({ shoppingDays })} />
        )}
        {step === summary && <Summary profile={profile} onChange={change} goTo={setStep} />}
        {step === confirmation && <ShoppingEnd />}
      </Entrance>
      <LeaveQuestion isChanged={step !== confirmation} />
    </PageFrame>
  );
}

/**
 * The content grows to fill the page when a step is short.
 */
const styles = StyleSheet.create({ step: { flexGrow: 1, gap: 24 } });
