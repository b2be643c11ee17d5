import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useAwaited } from '@/_shared/blocks/page-status/useAwaited';
import { Webview } from '@/account/components/Webview';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { GAMIFICATION_KEY, gamificationSlice } from './state/gamificationSlice';

const { actions, selectors } = gamificationSlice;

/** The link to the person's pages. It's requested here if the page was opened without one, as after a reload. */
function useUserLink() {
  const dispatch = useAppDispatch();
  const { link, error } = useAppSelector(selectors.getGamificationUserLink);

  function ask() {
    dispatch(actions.storeGamificationUserLink({ error: null }));
    dispatch(actions.retrieveGamificationUserLink(GAMIFICATION_KEY.VIZEVA));
  }
  const askIfMissing = useEffectEvent(() => {
    if (!link) ask();
  });
  useEffect(() => askIfMissing(), []);

  const { status, onRetry } = useAwaited(!!link, ask);
  return { link, status: error ? 'failed' : status, onRetry };
}

/** The partner's web pages. The score is reloaded on unmount, as it may have changed there. */
export function VIzevaWebviewScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { link, status, onRetry } = useUserLink();

  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data }) => {
        if (data.action.type !== 'RESET') dispatch(actions.retrieveGamificationUserStatistics(GAMIFICATION_KEY.VIZEVA));
      }),
    [navigation, dispatch],
  );

  return (
    <Webview
      navigationTopBar={{
        title: translate('GAMIFICATION.VIZEVA.HUB_SECTION_TITLE'),
        rightAction: NavigationService.goBack,
      }}
      webview={{ source: { uri: link } }}
      status={status}
      onRetry={onRetry}
    />
  );
}
