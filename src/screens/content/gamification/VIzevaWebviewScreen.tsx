import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { Webview } from '@/account/components/Webview';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { GAMIFICATION_KEY, gamificationSlice } from './state/gamificationSlice';

const { actions, selectors } = gamificationSlice;

/** The partner's web pages. The score is reloaded on unmount, as it may have changed there. */
export function VIzevaWebviewScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const link = useAppSelector((state) => selectors.getGamificationUserLink(state).link);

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
    />
  );
}
