import { useNavigation } from '@react-navigation/native';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useWhen } from '@/app/core/useWhen';
import { useNotification } from '@/notifications/useNotification';

/** Confirms that the water filter's counter was reset, which leads from the maintenance page to the dashboard. */
export function useFilterToast() {
  const { resettedWaterFilterCounter: isReset } = useKuvRoute<'ApplianceDashboard'>().params;
  const navigation = useNavigation();
  const { toastMessageV2 } = useNotification();
  useWhen(isReset, () => {
    toastMessageV2('', { text: translate('REF.FILTER_RESET') });
    navigation.setParams({ resettedWaterFilterCounter: undefined } as never);
  });
}
