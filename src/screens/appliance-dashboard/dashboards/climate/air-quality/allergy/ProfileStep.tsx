/*
 * Frames one question of the profile flow with its heading, its button and the check for consent.
 * The page passes in the answers collected so far; the button is disabled while `val` is
 * unanswered, and then either moves on through `onNext` or saves the answers. The progress and
 * outcome of saving come from `useSaveProfile`.
 */
import type { ReactNode } from 'react';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { StepHeading } from '@/_shared/blocks/question-flow/StepHeading';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { translate } from '@/app/core/translate';
import { showDashboard } from '@/app/frame/navigation/showDashboard';
import type { AllergyAnswers } from '../model/allergicProfile';
import type { AllergyParams } from '../model/routes';
import { useSaveProfile } from './useSaveProfile';
import { WithConsent } from './WithConsent';

/**
 * The order matters: a step's index is its place in the heading, and the length is the number of
 * steps shown.
 */
const STEPS = ['status', 'allergens', 'levels'] as const;

interface ProfileStepProps {
  step: (typeof STEPS)[number];
  title: string;
  description?: string;
  /**
   * Handed to `useSaveProfile`, which needs them for the save request and to find the appliance.
   */
  params: AllergyParams;
  /** Includes the answers of the previous steps. */
  answers: AllergyAnswers;
  /** Undefined in the last step, where the button saves the answers. */
  onNext?: () => void;
  children: ReactNode;
}

/**
 * The label is missing here because it's translated on render, not once on import.
 */
const close = {
  iconMonochromeName: 'icon.common.close',
  onPress: showDashboard,
} as const;

/** The layout of one step of creating a profile. */
export function ProfileStep({ step, title, description, params, answers, onNext, children }: ProfileStepProps) {
  const { save, isSaving, outcome } = useSaveProfile(params);
  // 0 for `status`, 1 for `allergens`, 2 for `levels`. The first step gets no close button, as
  // `place > 0` is false there.
  const place = STEPS.indexOf(step);
  return (
    <WithConsent>
      <PageFrame
        title={translate('CLIMATE_MENU.ALLERGIES')}
        action={place > 0 ? { ...close, accessibilityLabel: translate('DS.ACCESSIBILITY.CLOSE') } : undefined}
        buttons={{
          buttonPrimary: {
            label: translate(onNext ? 'GLOBALS.GENERAL.NEXT' : 'AP.ALLERGIC_PROFILE.SAVE'),
            isDisabled: !answers.val,
            disabledReason: translate('BLOCKS.FLOW.ANSWER_FIRST'),
            isLoading: isSaving,
            onPress: onNext ?? (() => save(answers)),
            testID: `next-${step}`,
          },
        }}
      >
        <StepHeading place={place} count={STEPS.length} title={title} description={description} />
        {!onNext && <NotSavedNote outcome={outcome} />}
        {children}
      </PageFrame>
    </WithConsent>
  );
}
