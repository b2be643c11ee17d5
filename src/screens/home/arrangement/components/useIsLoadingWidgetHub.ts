import { useLoader } from '@/_shared/kuv-ui/components/loader/useLoader';

export const useIsLoadingWidgetHub = () => useLoader('retrieveWidgets');
