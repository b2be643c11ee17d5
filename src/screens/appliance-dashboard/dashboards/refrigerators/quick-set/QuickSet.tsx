/*
 * Shows the quick set cards in a drawer and carries out the confirmed one. The cards and the
 * memory of the last choice come from `useQuickSet`, the profile's temperatures from the profile
 * hooks. A confirmed id is turned back into its card, which then goes to `applyProgram` or
 * `applyProfile`. The two exclude each other: a program switches an active profile off, and a
 * profile clears the remembered program.
 */
import { ChoiceDrawer } from '@/_shared/blocks/option-drawer/ChoiceDrawer';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';
import { mixpanelCtaInteraction } from '@/appliances/analytics/events';
import { MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';
import { temperaturesOf, type ProfileTemperatures } from '../profiles/model/brandProfiles';
import { OriginPathProfileTemperature } from '../profiles/model/OriginPathProfileTemperature';
import { usePersonalProfileDetails } from '../profiles/usePersonalProfileDetails';
import { useProfileTemperature } from '../profiles/useProfileTemperature';
import { useProfileTemperaturePrivacy } from '../profiles/useProfileTemperaturePrivacy';
import { useObstacle } from '../zones/useObstacle';
import {
  QuickSetCardType,
  QuickSetType,
  type ProfileCard,
  type ProgramCard,
  type QuickSetCard,
} from './model/quickSetList';
import type { useQuickSet } from './useQuickSet';

export interface QuickSetProps {
  quickSet: ReturnType<typeof useQuickSet>;
  isVisible: boolean;
  onClose: () => void;
}

/**
 * Keyed by the ids of `idOf`. A card without an entry, such as the profile card, gets the
 * temperature icon in `choices`.
 */
const icons: Partial<Record<string, AnyIcon>> = {
  [QuickSetType.DAILY_USE]: 'icon.cool.fridge',
  [QuickSetType.HIGH_EFFICIENCY]: 'icon.cross.eco',
  [QuickSetType.EXTRA_COLD]: 'icon.cool.super-freezing-cool',
};

/**
 * The profile card is known by its type, as its `value` is undefined until a profile is selected.
 * So ids are for example 'daily_use' and 'my_profile'.
 */
const idOf = (card: QuickSetCard) => (card.typeCard === QuickSetCardType.PROGRAM ? card.value : card.typeCard);

const degreesText = ({ fridgeTemp, freezerTemp }: ProfileTemperatures) =>
  translate('REF.QUICK_SET.TEMPERATURES', {
    fridge: temperatureText(fridgeTemp),
    freezer: temperatureText(freezerTemp),
  });

/** Sets fridge and freezer together: to a predefined pair of temperatures, or to those of the personal profile. */
export function QuickSet({ quickSet, isVisible, onClose }: QuickSetProps) {
  const { cards, last, setQuickSetActiveElement, removeQuickSetActiveElement, sendQuickSet } = quickSet;
  const { selectedBrandProfile, familySize, setProfile, setProfileTemperature } = useProfileTemperature();
  const { profileisActive, setParameters, deactivateProfile } = usePersonalProfileDetails();
  const { privacyAgreed, getNavigatePage } = useProfileTemperaturePrivacy();
  const obstacle = useObstacle();
  // Falsy without a selected profile; then the card shows no degrees, and confirming it navigates
  // instead of setting anything.
  const ofProfile = selectedBrandProfile && temperaturesOf(selectedBrandProfile, familySize);

  async function applyProgram({ value }: ProgramCard) {
    // Waits for storage before sending, so if the write fails, no temperatures are sent.
    await setQuickSetActiveElement(value);
    // `useQuickSet` names the profile as last used while it is active, which would hide the
    // program chosen here.
    if (profileisActive) deactivateProfile('fridge');
    sendQuickSet(value);
  }

  async function applyProfile({ value }: ProfileCard) {
    // With consent but no profile this leads to the temperature page, without consent to the
    // privacy terms. Nothing has been stored or sent at this point.
    if (!value || !ofProfile || !privacyAgreed) {
      const originScreen = OriginPathProfileTemperature.QUICK_SET_DASHBOARD_MODAL;
      return NavigationService.navigate(getNavigatePage(), { originScreen });
    }
    // Otherwise the old program would show up again as last used once the profile is no longer
    // active.
    await removeQuickSetActiveElement();
    setParameters(ofProfile.fridgeTemp, ofProfile.freezerTemp, true);
    setProfileTemperature(true);
    setProfile(value);
  }

  function saveQuickSetSelectedElement(id: string) {
    // `idOf` has to be the same function that made the choices' values, or no card is found.
    const card = cards.find((one) => idOf(one) === id);
    if (!card) return logger.warn(`saveQuickSetSelectedElement: ${id} not registered`);
    mixpanelCtaInteraction({ ctaType: MixpanelCtaTypes.CONFIRM_AUTO_SET, programName: card.mixpanelName });
    void (card.typeCard === QuickSetCardType.PROGRAM ? applyProgram(card) : applyProfile(card));
  }

  const choices = cards.map((card) => {
    const isProgram = card.typeCard === QuickSetCardType.PROGRAM;
    // Zone 1 is the fridge and zone 2 the freezer: DAILY_USE gives 4 and -18.
    const degrees = isProgram ? { fridgeTemp: card.tempSelZ1, freezerTemp: card.tempSelZ2 } : ofProfile;
    return {
      value: idOf(card),
      label: translate(card.title),
      description: [translate(card.description), degrees && degreesText(degrees)].filter(Boolean).join('\n'),
      icon: icons[idOf(card)] ?? ('icon.cross.temperature' as const),
    };
  });

  return (
    <ChoiceDrawer
      isVisible={isVisible}
      title={translate('REF.GENERAL.AUTO_SET')}
      choices={choices}
      value={last && idOf(last)}
      problemOf={obstacle ? () => obstacle : undefined}
      onConfirm={saveQuickSetSelectedElement}
      onClose={onClose}
    />
  );
}
