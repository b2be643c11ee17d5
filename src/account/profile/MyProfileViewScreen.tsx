import { useEffect, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { Box } from '@/_shared/design-system/components/Box';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Typography } from '@/_shared/design-system/components/Typography';
import { AuthDataService } from '@/account/session/AuthDataService';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { HttpService } from '@/services/HttpService';
import { utilsSlice } from '@/services/state/utilsSlice';
import { OwnWebPage } from '../components/OwnWebPage';
import { useSfConfig } from './useSfConfig';

/** The person's page at the CRM, where their data and consents can be changed. */
export function MyProfileViewScreen() {
  const { top, bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const [asksToSend, setAsksToSend] = useState(false);
  // The session's token, since the one in the person's data may have expired. With a renewed one the page would load anew,
  // without what was typed.
  const [token] = useState(() => AuthDataService.getInstance().getAuthData()?.sfAccessToken);
  // What was changed on the page comes with new tokens.
  useEffect(
    () => () =>
      void HttpService.getInstance()
        .forceRefreshSfToken(false)
        .catch(() => undefined),
    [],
  );

  return (
    <Box flex={1} paddingTop={top} backgroundColorKey="kuv_sem_color_surface_containerLow">
      <OwnWebPage address={useSfConfig().myProfileURL(token)} title={translate('PROFILE.MY_DATA')} />
      <Box position="absolute" top={top + 16} right={16}>
        <IconButton
          iconMonochromeName="icon.common.close"
          accessibilityLabel={translate('CIAM.CLOSE')}
          variant="secondary"
          onPress={NavigationService.goBack}
          testID="close-profile"
        />
      </Box>
      <Box alignItems="center" padding={16} paddingBottom={bottom + 16}>
        <CustomPressable accessibilityRole="button" onPress={() => setAsksToSend(true)}>
          <Typography variant="body_sm_bold" textAlign="center">
            {translate('PROFILE.SEND_LOG')}
          </Typography>
        </CustomPressable>
      </Box>
      <QuestionDialog
        isVisible={asksToSend}
        title={translate('PROFILE.SEND_LOG_TITLE')}
        description={translate('PROFILE.SEND_LOG_DESCRIPTION')}
        button={{ label: translate('PROFILE.SEND_LOG_BUTTON'), testID: 'send-log' }}
        onAnswer={(isConfirmed) => {
          setAsksToSend(false);
          if (isConfirmed) dispatch(utilsSlice.actions.sendLogsFile(false));
        }}
      />
    </Box>
  );
}
