import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { translate } from '@/app/core/translate';

/** Shown instead of a section that couldn't be loaded. `title` is a text key. */
export const NotLoadedNote = ({ title, onRetry }: { title: string; onRetry: () => void }) => (
  <InfoBox.Standalone
    type="warning"
    title={translate(title)}
    description={translate('APPLIANCE_DASHBOARD.NO_PROGRAMS_DESCRIPTION')}
    button={{ label: translate('GLOBALS.GENERAL.TRY_AGAIN'), onPress: onRetry }}
  />
);
