import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { troubleHint } from '@/services/state/troubleHint';

/** Shown instead of a section that couldn't be loaded. `title` is a text key. */
export const NotLoadedNote = ({ title, onRetry }: { title: string; onRetry: () => void }) => (
  <InfoBox.Standalone
    type="warning"
    title={translate(title)}
    description={translate(useAppSelector(troubleHint))}
    button={{ label: translate('GLOBALS.GENERAL.TRY_AGAIN'), onPress: onRetry }}
  />
);
