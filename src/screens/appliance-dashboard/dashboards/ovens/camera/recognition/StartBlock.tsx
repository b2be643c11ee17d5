/*
 * Offers the ways into a recognition, depending on the state of the oven. While a preheat phase is
 * under way, the only button leads back to the preheating page. Otherwise there is a button to
 * recognise at once and, if the oven offers it, one to preheat first. Both share one obstacle,
 * which disables them and is told in a toast.
 */
import { ButtonGroup } from '@/_shared/design-system/components/button/ButtonGroup';
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { TellReasonContext } from '@/_shared/design-system/components/TellReasonContext';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';
import { GlyphMap } from '@/generated/icons/glyphs';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { getCookingObstacle } from '../../programs/state/cookingObstacles';
import { ovenCameraSlice } from '../state/ovenCameraSlice';
import { usePreheat } from './usePreheat';
import { useTolvitasteData } from './useTolvitasteData';

/** Starts a recognition, either at once or after preheating the oven. */
export function StartBlock() {
  const dispatch = useAppDispatch();
  const { isTolvitasteRunning: isStartDisabled, preheatPhase } = useTolvitasteData();
  const cookingObstacle = useAppSelector(getCookingObstacle);
  // Undefined when preheating isn't on offer, otherwise the temperature and the function that
  // starts it.
  const heating = usePreheat();
  const { toastMessage } = useNotification();
  // A running recognition is named first, even if there is a general cooking obstacle as well.
  const obstacle = isStartDisabled ? translate('OV.TOLVITASTE.ZARPHEN_COOKING_ALREADY_STARTED') : cookingObstacle;
  // Spread into both start buttons, so that they are always blocked together and for the same
  // reason.
  const blocked = { isDisabled: !!obstacle, disabledReason: obstacle };

  // Reaches the buttons through a context, which lets a disabled one explain itself.
  const tellObstacle = (message: string) =>
    toastMessage(NotificationIds.COOK_ID.CANT_START_SECOND_COOKING, {
      message,
      icon: 'exclamation-circle',
      buttonCloseText: translate('TD_CMD&CTRL.MODAL_PAUSE_POPUP.GOT_IT'),
    });

  const recognise: ButtonRecord = {
    ...blocked,
    label: translate('OV.TOLVITASTE.START'),
    iconMonochromeName: GlyphMap.play,
    testID: 'recognise',
    onPress() {
      // Cleared before navigating, so that the recognition page doesn't begin with the result of
      // an earlier dish.
      dispatch(ovenCameraSlice.actions.resetTolvitasteClassification());
      NavigationService.navigate('TolvitasteRecognition');
    },
  };
  // Stays undefined without a preheat on offer, and the button group then gets no second button.
  const preheat: ButtonRecord | undefined = heating && {
    ...blocked,
    label: translate('OV.TOLVITASTE.PREHEAT_FIRST', { temperature: temperatureText(heating.temperature) }),
    testID: 'preheat-first',
    onPress: heating.preheat,
  };
  // Doesn't take the shared obstacle. The user must be able to return to a preheating that's
  // already under way, even though a new start would be blocked.
  const goOn = {
    label: translate('OV.TOLVITASTE.GO_ON'),
    onPress: () => NavigationService.navigate('TolvitastePreheat'),
  };

  return (
    <CardFrame borderRadius={10}>
      <Picture source={{ uri: packagedAddress('recognition-analysis') }} height={180} />
      <Box gap={8} padding={16}>
        <SectionTitle variant="title_md">{translate('RECOGNITION_CARD.TITLE')}</SectionTitle>
        <Typography variant="body_md_regular">
          {translate(preheatPhase ? 'OV.TOLVITASTE.IS_PREHEATING' : 'OV.TOLVITASTE.SUBTITLE')}
        </Typography>
        <Box marginTop={8}>
          {preheatPhase ? (
            <ButtonGroup buttonPrimary={goOn} />
          ) : (
            <TellReasonContext value={tellObstacle}>
              <ButtonGroup buttonPrimary={recognise} buttonGhost={preheat} />
            </TellReasonContext>
          )}
        </Box>
      </Box>
    </CardFrame>
  );
}
