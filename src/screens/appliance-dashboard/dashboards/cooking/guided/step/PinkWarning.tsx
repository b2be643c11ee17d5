/*
 * Shows the translated text of GUIDED.PINK_WARNING in a stand-alone warning box.
 */
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { translate } from '@/app/core/translate';

export const PinkWarning = () => <InfoBox.Standalone type="warning" description={translate('GUIDED.PINK_WARNING')} />;
