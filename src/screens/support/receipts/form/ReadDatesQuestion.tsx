/*
 * Decides whether the days read on photos need an answer from the person, and asks for it. Nothing
 * appears if no day was read or if the present one is among them. Several days lead to a choice,
 * and a single different day to a popup that offers to replace the present one.
 */
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { useAssetPicture } from '@/_shared/blocks/pictures/useAssetPicture';
import { translate } from '@/app/core/translate';
import { WarningModal } from '../components/WarningModal';
import { getDateString } from '../model/receiptDates';
import { WarningModalType } from '../model/warningModals';

interface ReadDatesQuestionProps {
  /** Read on new photos. */
  days: readonly string[];
  /** The receipt's present day of purchase. */
  present?: string;
  onConfirm: (day: string) => void;
  onClose: () => void;
}

/** A single day that is read fills an empty date without a question. */
export function ReadDatesQuestion({ days, present, onConfirm, onClose }: ReadDatesQuestionProps) {
  const alert = useAssetPicture('GENERAL.TRIANGLE_ALERT').uri;
  const [day] = days;
  // The present date may carry a time, so only its first ten characters count: "2026-03-05T09:30"
  // matches "2026-03-05".
  if (!day || (present && days.includes(present.slice(0, 10)))) return null;
  if (days.length > 1) {
    const type = WarningModalType.PURCHASE_MULTIPLE_DATE;
    // The assertion relies on the caller passing real calendar days, as getDateString returns
    // undefined for anything else.
    const dates = days.map((each) => getDateString(each)!);
    return <WarningModal type={type} dates={dates} onUseDate={onConfirm} onClose={onClose} />;
  }
  return (
    <Popup.Standard
      isVisible={!!present}
      mediaUrl={alert}
      contents={[
        {
          title: translate('CVC.RECEIPTS.CHANGE_PURCHASE_DATE_ALERT_TITLE'),
          description: translate('RECEIPTS.OTHER_DATE', {
            read: getDateString(day),
            known: getDateString(present),
          }),
        },
      ]}
      primaryButton={{
        label: translate('GLOBALS.GENERAL.CONFIRM'),
        onPress() {
          // Closing may empty the caller's list of days, but the day of this render is still at
          // hand for onConfirm.
          onClose();
          onConfirm(day);
        },
      }}
      ghostButton={{ label: translate('GLOBALS.GENERAL.CANCEL'), onPress: onClose }}
      onCloseHandler={onClose}
    />
  );
}
