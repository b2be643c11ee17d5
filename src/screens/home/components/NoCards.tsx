import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import { Button } from '@/_shared/design-system/components/button/Button';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { troubleHint } from '@/services/state/troubleHint';
import { CardSkeletons } from './CardSkeletons';
import { EmptyHome } from './EmptyHome';
import { HomeMessage } from './HomeMessage';

/** Shown instead of the cards: loading, failed or empty. */
export function NoCards() {
  const dispatch = useAppDispatch();
  const isOffline = useIsOffline();
  const hint = useAppSelector(troubleHint);
  const isLoaded = useAppSelector(appliancesSlice.selectors.isListLoaded);
  // A loader that is `false`, not undefined, means that the request has ended; without a list it has failed.
  const hasFailed = useAppSelector((state) => loadersSlice.selectors.mainSelector(state).retrieveAppliances === false);

  if (isLoaded) return <EmptyHome />;
  if (!hasFailed) return <CardSkeletons />;
  return (
    <HomeMessage
      illustration={isOffline ? 'WIFI_UNAVAILABLE' : 'ERROR'}
      title="HUBS.HOME.FAILED_TITLE"
      description={hint}
    >
      <Button.Action
        label={translate('GLOBALS.GENERAL.TRY_AGAIN')}
        onPress={() => dispatch(appliancesSlice.actions.retrieveAppliances())}
      />
    </HomeMessage>
  );
}
