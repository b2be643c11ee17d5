/*
 * Offers the recognition of a dish as a card with three explanatory lines and a label. A selector
 * over the store decides whether the card appears at all, and a press navigates to the TolviTaste
 * page.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import type { AppState } from '@/app/core/AppState';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { activeApplianceStatus } from '@/appliances/state/activeAppliance';
import { getIntegratedCameraMacAddress } from '@/appliances/state/applianceFacts';
import { Camera } from '@/generated/icons/signs';
import { getPreheatPhase } from '../../ovens/camera/state/recognitionFacts';
import { hasProgram } from '../../ovens/dashboard/model/runningCommand';
import { CardAction } from './CardAction';
import { IconLine } from './IconLine';

/**
 * The text key also serves as the React key below, so each entry needs a text of its own.
 */
const steps = [
  ['icon.cook.oven', 'RECOGNITION_CARD.PUT_IN'],
  [Camera, 'RECOGNITION_CARD.LOOKS'],
  ['icon.cross.check', 'RECOGNITION_CARD.CONFIRM'],
] as const;

/**
 * The camera is required in any case. Then either there is no program, or a preheat phase is
 * known; a program without such a phase hides the card.
 */
const canRecognise = (state: AppState) =>
  !!getIntegratedCameraMacAddress(state) && (!hasProgram(activeApplianceStatus(state)) || !!getPreheatPhase(state));

/** Opens the recognition of a dish by the oven's camera. Shown only while the oven is idle or preheated for it. */
export function TolvitasteCard() {
  // The selector yields a boolean, so a status report renders the card again only if it changes
  // the answer.
  const isOffered = useAppSelector(canRecognise);
  if (!isOffered) return null;
  return (
    <CardFrame
      gap={10}
      paddingHorizontal={16}
      paddingVertical={12}
      borderRadius={10}
      onPress={() => NavigationService.navigate('TolviTaste')}
      testID="recognition-card"
    >
      <Typography variant="title_xs">{translate('RECOGNITION_CARD.TITLE')}</Typography>
      {steps.map(([icon, text]) => (
        <IconLine key={text} icon={icon} text={translate(text)} />
      ))}
      <Box height={1} backgroundColor={colors.lightGrey} />
      <CardAction label={translate('OV.TOLVITASTE.TITLE')} />
    </CardFrame>
  );
}
