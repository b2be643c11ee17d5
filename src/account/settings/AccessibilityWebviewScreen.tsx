import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '@/_shared/design-system/components/Box';
import { Navigation } from '@/_shared/design-system/components/navigation/Navigation';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { configSlice } from '@/services/configuration/state/configSlice';
import { OwnWebPage } from '../components/OwnWebPage';

/** What the maker says about the accessibility of its products. */
export function AccessibilityWebviewScreen() {
  const { top } = useSafeAreaInsets();
  const address = useAppSelector(configSlice.selectors.getAccessibilityBoxInfoConfig)?.url ?? '';
  const title = translate('GENERAL_SETTINGS.ACCESSIBILITY.TITLE');
  return (
    <Box flex={1} paddingTop={top} backgroundColorKey="kuv_sem_color_surface_low">
      <Navigation.TopBar
        title={title}
        rightAction={NavigationService.goBack}
        rightIconName="icon.common.close"
        rightAccessibilityLabel={translate('CIAM.CLOSE')}
      />
      <OwnWebPage address={address} title={title} />
    </Box>
  );
}
