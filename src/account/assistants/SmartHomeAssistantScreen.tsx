import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { openAddress } from '@/app/core/openAddress';
import { translate } from '@/app/core/translate';
import { useAfter } from '@/app/core/useAfter';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { watchSession } from '@/app/core/untilSessionEnds';
import { useWhen } from '@/app/core/useWhen';
import { ClosableWebPage } from '../components/ClosableWebPage';
import { assistants } from './model/assistants';
import { assistantsSlice } from './state/assistantsSlice';

const { actions, selectors } = assistantsSlice;
const LOOK_AGAIN_MS = 2000;

/** The page of an assistant's maker, on which the person allows the link. It closes by itself once that is done. */
export function SmartHomeAssistantScreen() {
  const { assistant, address } = useKuvRoute<'SmartHomeAssistant'>().params;
  const dispatch = useAppDispatch();
  const isLinked = useAppSelector((state) => selectors.isLinked(state, assistant));
  const isAsking = useLoader('smartHomeLinkVerify');
  const isFocused = useIsFocused();

  // Who closes the page right after allowing the link finds it linked, too.
  useEffect(() => {
    const isInSession = watchSession();
    return () => {
      if (isInSession()) dispatch(actions.smartHomeLinkVerify());
    };
  }, [dispatch]);
  useWhen(isFocused && isLinked, () => NavigationService.navigate('LinkSmartHomeAssistant'));
  // A new question would cancel the one under way.
  useAfter(LOOK_AGAIN_MS, () => dispatch(actions.smartHomeLinkVerify()), isFocused && !isLinked && !isAsking);

  return (
    <ClosableWebPage address={address} title={assistants[assistant].name}>
      <CustomPressable accessibilityRole="link" onPress={() => void openAddress(address)}>
        <Typography variant="body_md_bold" style={{ textDecorationLine: 'underline' }}>
          {translate('ASSISTANTS.OPEN_IN_BROWSER')}
        </Typography>
      </CustomPressable>
    </ClosableWebPage>
  );
}
