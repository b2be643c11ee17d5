import { useEffect, useState } from 'react';
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Typography } from '@/_shared/design-system/components/Typography';
import { AuthDataService } from '@/account/session/AuthDataService';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { HttpService } from '@/services/HttpService';
import { utilsSlice } from '@/services/state/utilsSlice';
import { ClosableWebPage } from '../components/ClosableWebPage';
import { useSfConfig } from './useSfConfig';

/** The person's page at the CRM, where their data and consents can be changed. */
export function MyProfileViewScreen() {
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
    <ClosableWebPage
      address={useSfConfig().myProfileURL(token)}
      title={translate('PROFILE.MY_DATA')}
      closeTestID="close-profile"
    >
      <CustomPressable onPress={() => setAsksToSend(true)}>
        <Typography variant="body_sm_bold" textAlign="center">
          {translate('PROFILE.SEND_LOG')}
        </Typography>
      </CustomPressable>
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
    </ClosableWebPage>
  );
}
