import { useLoader } from '@/_shared/kuv-ui/components/loader/useLoader';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { WarningModal } from '../components/WarningModal';
import type { EventFromNav } from '../model/warningModals';
import { CongratulationModal } from './CongratulationModal';
import { useShowWarningModal } from './useShowWarningModal';

interface PurchaseQuestionsProps {
  appliance: ApplianceRecord;
  /** What was read on the new receipt. */
  eventName?: EventFromNav;
  isReceiptKept: boolean;
  onDone: () => void;
}

/** Asks what the dates on a new receipt leave open, and then tells that everything is there. */
export function PurchaseQuestions({ appliance, eventName, isReceiptKept, onDone }: PurchaseQuestionsProps) {
  const { macAddress, applianceTypeName, purchaseDate } = appliance;
  const dispatch = useAppDispatch();
  const dates = useAppSelector(widgetsSlice.selectors.getCurrentRecognizeDate);
  const isLoading = useLoader('updateParametersLoading');
  const { showModalType, setShowModalType } = useShowWarningModal({
    navigationEventName: eventName,
    currentRecognizeDate: dates,
    purchaseDateAtEndEnroll: purchaseDate,
  });
  return (
    <>
      <WarningModal
        type={showModalType}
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
        onClose={() => setShowModalType()}
      />
      <CongratulationModal
        isVisible={isReceiptKept && !!purchaseDate && !showModalType && !isLoading}
        onClose={onDone}
      />
    </>
  );
}
