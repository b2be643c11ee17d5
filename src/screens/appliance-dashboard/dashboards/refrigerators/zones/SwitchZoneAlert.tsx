/*
 * Shows the confirmation as a tutorial page with a confirm and a cancel button. The model decides
 * which of two sets of text keys is used, and the function that the cabinet has at the new
 * temperature picks the title from that set. Nothing is sent from here: the caller acts in its two
 * callbacks, and completing the tutorial counts as cancelling.
 */
import { useState } from 'react';
import { Tutorial } from '@/_shared/blocks/tutorial/Tutorial';
import { useAssetAddress } from '@/_shared/kuv-ui/components/animation/useAssetAddress';
import { translate } from '@/app/core/translate';
import { useAfter } from '@/app/core/useAfter';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import { cabinetFunctionAt, isUpright595 } from '../model/RefrigeratorStatus';
import { useRefrigeratorStatus } from './useRefrigeratorStatus';

/** The duration of the drawer's closing animation. */
const DELAY_MS = 700;

const of595 = {
  fridge: 'REF.MODAL.TIRROVANE595_ZONES_FREEZER_TO_FRIDGE_TITLE',
  freezer: 'REF.MODAL.TIRROVANE595_ZONES_FRIDGE_TO_FREEZER_TITLE',
  description: 'REF.MODAL.TIRROVANE595_ZONES_DESCRIPTION',
  picture: 'UPRIGHT',
};
const ofOthers = {
  fridge: 'REF.MODAL.TIRROVANE_ZONES_FREEZER_TO_FRIDGE_TITLE',
  freezer: 'REF.MODAL.TIRROVANE_ZONES_FRIDGE_TO_FREEZER_TITLE',
  description: 'REF.MODAL.Upright595_DESCRIPTION',
  picture: 'UPRIGHT595',
};

interface Props {
  celsius: number;
  onConfirm: () => void;
  onCancel: () => void;
}

/**
 * Asks for confirmation before a temperature turns an upright cabinet from a fridge into a freezer, or the other way
 * round.
 */
export function SwitchZoneAlert({ celsius, onConfirm, onCancel }: Props) {
  // Taking out the description and picture leaves only the two titles, keyed by cabinet function.
  const { description, picture, ...titles } = isUpright595(useRefrigeratorStatus()) ? of595 : ofOthers;
  const imageUri = useAssetAddress(`MODAL.REF.${picture}.SWITCH_ZONE_ALERT`);
  // It starts hidden and appears after 700 ms, so that it doesn't open while the drawer is still
  // closing.
  const [isVisible, setIsVisible] = useState(false);
  useAfter(DELAY_MS, () => setIsVisible(true));

  // The key is the function the cabinet would get: a temperature of a freezer selects the
  // fridge-to-freezer title.
  const page = { title: translate(titles[cabinetFunctionAt(celsius)]), description: translate(description) };
  return (
    <Tutorial
      isVisible={isVisible}
      items={[{ ...page, imageUri, ownPicture: packagedAddress('notice-cold') }]}
      titleMaxLines={4}
      descriptionMaxLines={5}
      confirmButtonText={translate('GLOBALS.GENERAL.CONFIRM')}
      confirmButtonAction={onConfirm}
      cancelButtonText={translate('REF.DELETE_INVENTORY_MODAL.CANCEL')}
      cancelButtonAction={onCancel}
      completeTutorial={onCancel}
    />
  );
}
