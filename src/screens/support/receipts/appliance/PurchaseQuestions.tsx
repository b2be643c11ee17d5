/*
 * Shows up to two popups after a new receipt, one after the other. The warning comes first, if the
 * recognized dates and the known day of purchase call for one. The congratulations wait until the
 * receipt is kept, a purchase date is known, the warranty still runs, and neither a warning nor a
 * parameter update is open.
 */
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { useToday } from '@/app/core/useToday';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { WarningModal } from '../components/WarningModal';
import { warningFor, type EventFromNav } from '../model/warningModals';
import { isWarrantyOver } from '../model/warranty';
import { CongratulationModal } from './CongratulationModal';

interface PurchaseQuestionsProps {
  appliance: ApplianceRecord;
  /** What was read on the new receipt. */
  eventName?: EventFromNav;
  dates: readonly string[];
  onAnswer: () => void;
  isReceiptKept: boolean;
  onDone: () => void;
}

/** Asks what the dates on a new receipt leave open, and then tells that everything is there. */
export function PurchaseQuestions(props: PurchaseQuestionsProps) {
  const { appliance, eventName, dates, onAnswer, isReceiptKept, onDone } = props;
  const { macAddress, applianceTypeName, purchaseDate } = appliance;
  const dispatch = useAppDispatch();
  // Keeps the congratulations back until the update of the appliance's parameters has ended.
  const isLoading = useLoader('updateParametersLoading');
  const isOver = isWarrantyOver(appliance, useToday());
  // Worked out anew in each render, so no open state is kept here. Closing the warning only calls
  // onAnswer, and the caller has to change the event or the dates for it to go away.
  const warning = warningFor({
    navigationEventName: eventName,
    currentRecognizeDate: dates,
    purchaseDateAtEndEnroll: purchaseDate,
  });
  return (
    <>
      <WarningModal
        type={warning}
        dates={dates}
        purchaseDate={purchaseDate}
        onUseDate={(day) =>
          dispatch(appliancesSlice.actions.updateApplianceParameters({ macAddress, purchaseDate: day }))
        }
        onEnterDate={() =>
          NavigationService.navigate('MyReceiptsEditDate', {
            macAddress,
            applianceType: applianceTypeName,
            purchaseDate,
          })
        }
        onClose={onAnswer}
      />
      <CongratulationModal
        isVisible={isReceiptKept && !!purchaseDate && !isOver && !warning && !isLoading}
        onClose={onDone}
      />
    </>
  );
}
