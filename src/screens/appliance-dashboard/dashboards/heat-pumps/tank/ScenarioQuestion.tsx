import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { translate } from '@/app/core/translate';

interface Props {
  isVisible: boolean;
  onAnswer: (isConfirmed: boolean) => void;
}

/** Asked before a temperature of one's own ends the solar scenario. */
export const ScenarioQuestion = ({ isVisible, onAnswer }: Props) => (
  <Popup.Standard
    isVisible={isVisible}
    contents={[
      {
        title: translate('ATW.DHW_SMART_SCENARIO.TEMP_CHANGE_POPUP_TITLE'),
        description: translate('ATW.DHW_SMART_SCENARIO.TEMP_CHANGE_POPUP_DESCRIPTION'),
      },
    ]}
    primaryButton={{
      label: translate('GLOBALS.GENERAL.CONFIRM'),
      variant: 'dangerPrimary',
      onPress: () => onAnswer(true),
      testID: 'end-scenario',
    }}
    ghostButton={{ label: translate('GLOBALS.GENERAL.CANCEL'), onPress: () => onAnswer(false) }}
    onCloseHandler={() => onAnswer(false)}
  />
);
