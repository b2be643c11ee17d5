/*
 * Turns the cooking cards from the store into program cards, each with the zone's place, its
 * status and an icon. Pressing the action or the body is passed on to the handlers from
 * `useCardActions`, while the info button only shows a message about stopping at the hob.
 */
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { Hobs4Coil } from '@/generated/icons/hob';
import { useNotification } from '@/notifications/useNotification';
import { getCoilIconFromZone } from '../hobIcons';
import { joined, programTitle, zoneText } from '../hobTexts';
import { placeKeyOf, quarterOf } from '../model/Hob';
import { getCookingCards } from '../state/cardLists';
import { useHob } from '../state/useHob';
import { HobProgramCard } from './HobProgramCard';
import type { useCardActions } from './useCardActions';

/** A card for each zone that is cooking. */
export function CookingCards({ pressAction, pressBody }: ReturnType<typeof useCardActions>) {
  const hob = useHob();
  const cards = useAppSelector(getCookingCards);
  const { toastMessageV2 } = useNotification();
  return cards.map((card) => {
    // Without a quarter for the coil, the card gets the general icon with four coils instead of
    // one for the position.
    const quarter = quarterOf(hob, card.coil);
    return (
      <HobProgramCard
        key={card.coil}
        title={programTitle(card.command, card.recipe?.title)}
        icon={quarter ? getCoilIconFromZone(String(quarter)) : Hobs4Coil}
        customDescription={joined(translate(placeKeyOf(hob, card.coil)), zoneText(card.status, card.command))}
        isStarted
        isCooking
        stopInfo
        onPress={() => pressAction(card)}
        onPressBody={() => pressBody(card)}
        onPressInfo={() => toastMessageV2('', { text: translate('IH.TOAST_PROGRAMS.STOP_AT_HOB') })}
        testID={`cooking-${card.coil}`}
      />
    );
  });
}
