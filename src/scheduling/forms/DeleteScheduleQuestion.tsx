import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { translate } from '@/app/core/translate';

interface Props {
  isVisible: boolean;
  /** In place of what is said of an ordinary schedule. */
  description?: string;
  onAnswer: (isConfirmed: boolean) => void;
}

export function DeleteScheduleQuestion({ isVisible, description, onAnswer }: Props) {
  return (
    <Popup.Standard
      isVisible={isVisible}
      onCloseHandler={() => onAnswer(false)}
      contents={[
        {
          title: translate('SCHEDULES.DELETE_TITLE'),
          description: description ?? translate('SCHEDULES.DELETE_DESCRIPTION'),
        },
      ]}
      primaryButton={{
        label: translate('SCHEDULES.DELETE'),
        variant: 'dangerPrimary',
        onPress: () => onAnswer(true),
        testID: 'confirm-delete',
      }}
      ghostButton={{ label: translate('GLOBALS.GENERAL.CANCEL'), onPress: () => onAnswer(false) }}
    />
  );
}
