/*
 * Asks for confirmation before a profile is activated, with a checkbox to skip the question in
 * future. The parent decides when to ask; the stored preference can keep the question hidden
 * regardless.
 */
import { useState } from 'react';
import { Tutorial } from '@/_shared/blocks/tutorial/Tutorial';
import { translate } from '@/app/core/translate';
import { usePersonalProfileDetails } from '../usePersonalProfileDetails';

interface ActivationQuestionProps {
  isAsked: boolean;
  onConfirm: () => void;
  onClose: () => void;
}

export function ActivationQuestion({ isAsked, onConfirm, onClose }: ActivationQuestionProps) {
  const { getActivatePersonalProfileREFModalCheckbox: isHidden, dontShowActivatePersonalProfileREFModal } =
    usePersonalProfileDetails();
  const [isTicked, setIsTicked] = useState(false);

  // Used by confirm and cancel alike, so a tick is also remembered when the person cancels.
  // Without a tick the preference stays untouched.
  function answer() {
    onClose();
    if (isTicked) dontShowActivatePersonalProfileREFModal(true);
  }

  return (
    <Tutorial
      isVisible={isAsked && !isHidden}
      items={[
        {
          title: translate('REF.PERSONAL_PROFILE.MODAL_TITLE'),
          description: translate('REF.PERSONAL_PROFILE.MODAL_SUBTITLE'),
        },
      ]}
      titleMaxLines={2}
      descriptionMaxLines={5}
      hidePageNumber
      confirmButtonText={translate('REF.PERSONAL_PROFILE.MODAL_CONFIRM')}
      confirmButtonAction={() => {
        // Closing and saving come first, because `onConfirm` may leave the page.
        answer();
        onConfirm();
      }}
      cancelButtonText={translate('GLOBALS.GENERAL.CANCEL')}
      cancelButtonAction={answer}
      checkboxText={translate('WASHING_CMD&CTRL.GENERAL.QUIT_CHECKBOX')}
      checkboxValue={isTicked}
      checkboxAction={() => setIsTicked(true)}
      completeTutorial={onClose}
    />
  );
}
