import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { translate } from '@/app/core/translate';

/** Stands in place of a section that couldn't be loaded. Its title is a text key. */
export const NotLoadedNote = ({ title, onRetry }: { title: string; onRetry: () => void }) => (
  <InfoBox.Standalone
    type="warning"
    title={translate(title)}
    description={translate('APPLIANCE_DASHBOARD.NO_PROGRAMS_DESCRIPTION')}
    button={{ label: translate('GLOBALS.GENERAL.TRY_AGAIN'), onPress: onRetry }}
  />
);
