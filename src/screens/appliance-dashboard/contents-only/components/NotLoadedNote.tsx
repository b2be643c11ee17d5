import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { useRetryWhenBack } from '@/_shared/design-system/components/page/PageStatus';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { troubleHint } from '@/services/state/troubleHint';

/** Shown instead of a section that couldn't be loaded. It retries by itself when the network is back. `title` is a key. */
export function NotLoadedNote({ title, onRetry }: { title: string; onRetry: () => void }) {
  useRetryWhenBack(useIsOffline() ? 'offline' : 'failed', onRetry);
  return (
    <InfoBox.Standalone
      type="warning"
      title={translate(title)}
      description={translate(useAppSelector(troubleHint))}
      button={{ label: translate('GLOBALS.GENERAL.TRY_AGAIN'), onPress: onRetry }}
    />
  );
}
