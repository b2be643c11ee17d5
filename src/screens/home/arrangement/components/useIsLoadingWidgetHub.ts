/*
 * Reads the loader named `retrieveWidgets`, which the widget epics switch on and off while they
 * load or save.
 */
import { useLoader } from '@/_shared/blocks/page-status/useLoader';

export const useIsLoadingWidgetHub = () => useLoader('retrieveWidgets');
