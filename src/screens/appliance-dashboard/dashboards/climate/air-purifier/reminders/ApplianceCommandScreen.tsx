/*
 * Lets the user start sanitising from a page of its own. The page's button sends the sanitising
 * level through the purifier slice as a diffuser command and then goes back to the dashboard.
 * Whether the button can be pressed depends on the purifier being in reach.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { showDashboard } from '@/app/frame/navigation/showDashboard';
import { ApplianceDrawing } from '@/media/appliances/ApplianceDrawing';
import { SANITISING_LEVEL } from '../model/diffuserLevels';
import { airPurifierSlice } from '../state/airPurifierSlice';
import { useOutOfReachReason } from '../../../../components/useOutOfReachReason';

/** Confirms sanitising on a separate page, as the room has to be empty. */
export function ApplianceCommandPage() {
  const dispatch = useAppDispatch();
  // Undefined while the purifier can be driven. A text does two things: it disables the button and
  // is handed to it as the explanation.
  const disabledReason = useOutOfReachReason();
  function start() {
    // Without a `macAddress`, the command goes to the active appliance.
    dispatch(airPurifierSlice.actions.setAromaDiffuserParam({ value: SANITISING_LEVEL.value }));
    // Follows the dispatch directly, so this page doesn't wait for an answer to the command.
    showDashboard();
  }
  return (
    <PageFrame
      title={translate('AP.Q_BREVIA.SANITISE_NOW')}
      isLeftClose
      buttons={{
        buttonPrimary: {
          label: translate('AP.Q_BREVIA.START'),
          isDisabled: !!disabledReason,
          disabledReason,
          onPress: start,
        },
      }}
    >
      <Box alignItems="center" paddingVertical={24}>
        <ApplianceDrawing type="AP" state="working" size={200} />
      </Box>
      <Box paddingHorizontal={24} gap={8}>
        <Typography variant="title_md" textAlign="center">
          {translate('AP.Q_BREVIA.SANITISE_TITLE')}
        </Typography>
        <Typography variant="body_md_regular" textAlign="center">
          {translate('AP.Q_BREVIA.INFO')}
        </Typography>
      </Box>
    </PageFrame>
  );
}
