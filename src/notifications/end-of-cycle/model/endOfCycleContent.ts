/*
 * Puts together the picture, texts and button labels of the popup at the end of a cycle. What the
 * notice itself brings goes before the usual texts for its type.
 */
import { translate } from '@/app/core/translate';
import type { Assets } from '@/services/configuration/model/Configuration';
import type { Notice } from '../../model/Notice';
import { noticePicture } from '../../model/noticePicture';
import { isEndOfCycleAskTumbling, isWMTransferPayloadToTD } from '../../model/NoticeType';
import { endOfCyclePopups, popupTypeOf } from './reminder';

const LATER = 'GLOBALS.GENERAL.WILL_DO_LATER';
const NO_THANKS = 'NOTICES.NO_THANKS';

/**
 * Yields translation keys, not texts. The two special types win over a reminder at home, and the
 * usual case has no `cancel`.
 */
function buttonsOf({ type }: Notice, isGeolocalized: boolean) {
  if (isEndOfCycleAskTumbling(type)) return { primary: 'NOTICES.END_CYCLE.START_TUMBLING', cancel: NO_THANKS };
  if (isWMTransferPayloadToTD(type)) return { primary: 'NOTICES.END_CYCLE.OPEN_DRYER', cancel: LATER };
  if (isGeolocalized) return { primary: 'NOTICES.END_CYCLE.REMIND_AT_HOME', cancel: NO_THANKS };
  return { primary: 'GLOBALS.GENERAL.VIEW_APPLIANCE' };
}

/** What the popup at the end of a cycle says, and what its main button is for. */
export function endOfCycleContent(
  notice: Notice,
  applianceName: string,
  isGeolocalized: boolean,
  assets: Assets | undefined,
) {
  // A notice whose type has no popup of its own gets the one for laundry.
  const usual = endOfCyclePopups[popupTypeOf(notice) ?? 'REMOVE_LAUNDRY'];
  const { primary, cancel } = buttonsOf(notice, isGeolocalized);
  // `titleKey` goes before `title`, and that before the usual title. Without a cancel key,
  // `cancelLabel` stays undefined rather than being translated.
  return {
    assetsUrl: noticePicture(usual.picture, assets),
    title: translate(notice.titleKey ?? notice.title ?? usual.title, { applianceName }),
    description: translate(notice.message ?? usual.message, { applianceName }),
    primaryLabel: translate(primary),
    cancelLabel: cancel && translate(cancel),
    onPrimaryPressOpenEndModal: isGeolocalized,
    confirmAction: notice.confirmAction,
  };
}
