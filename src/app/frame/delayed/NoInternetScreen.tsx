import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { NavigationService } from '@/app/core/NavigationService';

/** Stands where a page can show nothing without the internet. */
export const NoInternetScreen = () => <PageFrame title="" status="offline" onRetry={NavigationService.goBack} />;
