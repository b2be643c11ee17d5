/*
 * Wraps the shared question dialog with the texts for this case and a button in the danger style;
 * visibility and the answer stay with the caller.
 */
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { translate } from '@/app/core/translate';

interface Props {
  isVisible: boolean;
  /**
   * Receives the dialog's answer, which the tank's screen passes straight to its target
   * temperature.
   */
  onAnswer: (isConfirmed: boolean) => void;
}

/** Asks for confirmation, as setting a temperature manually ends the solar scenario. */
export const ScenarioQuestion = ({ isVisible, onAnswer }: Props) => (
  <QuestionDialog
    isVisible={isVisible}
    title={translate('ATW.DHW_SMART_SCENARIO.TEMP_CHANGE_POPUP_TITLE')}
    description={translate('ATW.DHW_SMART_SCENARIO.TEMP_CHANGE_POPUP_DESCRIPTION')}
    button={{ label: translate('GLOBALS.GENERAL.CONFIRM'), variant: 'dangerPrimary', testID: 'end-scenario' }}
    onAnswer={onAnswer}
  />
);
