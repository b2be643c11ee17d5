/*
 * Decides whether choosing an option brings up a popup or a toast, and shows it. The popups go
 * through one function, which skips those that the person has hidden, avoids pushing one twice and
 * stores the tick of the checkbox. The store is read when a function is called instead of being
 * subscribed to, so a stain type that was chosen a moment ago counts without waiting for a new
 * render.
 */
import { useRef } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useAssetPicture } from '@/_shared/blocks/pictures/useAssetPicture';
import { useAssetAddress } from '@/_shared/kuv-ui/components/animation/useAssetAddress';
import { NotificationIds, type NotificationId } from '@/notifications/model/NotificationIds';
import type { NotificationProps } from '@/notifications/model/NotificationRequest';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { useNotification } from '@/notifications/useNotification';
import { usePageNotification } from '@/notifications/usePageNotification';
import { KINDRA_KEYS } from '../../engine/model/options/commandProgramsMap';
import { isOn } from '../../engine/model/values';
import { getProgramDraft } from '../../engine/state/programDraft';
import { detailText } from '../model/detailText';

const { WASH_ID } = NotificationIds;

type Popup = NotificationProps['immersivePopupV2'];

interface Explanation extends Pick<Popup, 'illustrationName' | 'mediaUrl' | 'secondaryButton'> {
  /**
   * Also tells whether the popup has already been pushed, so two explanations must not share one.
   */
  id: NotificationId;
  /** The key under which "Don't show this again" is stored. */
  mark: string;
  title: string;
  description: string;
  confirmLabel?: string;
  onConfirm?: () => void;
}

/** Popups that explain an option when it's chosen. */
export function useOptionModalManager() {
  const store = useStore<AppState>();
  const notifications = useNotification();
  const questions = usePageNotification();
  const doorPicture = useAssetPicture('DW.COMMAND_AND_CONTROL.OPEN_DOOR_END_CYCLE_ALERT');
  const stainPicture = useAssetAddress('DETAIL.IMMERSIVE.STAIN');
  const hasToldOfKindra = useRef(false);

  /** Returns false when the person has chosen "Don't show this again". */
  function explain({ id, mark, title, description, confirmLabel, onConfirm, ...popup }: Explanation) {
    if (popupsSlice.selectors.getPopup(store.getState(), mark)) return false;
    // A popup that is already pushed counts as shown, but it keeps its first callbacks: the
    // onConfirm of this call isn't attached.
    if (notifications.isAlreadyPushed(id)) return true;
    let isTicked = false;
    const checkbox = {
      label: translate('WASHING_CMD&CTRL.GENERAL.QUIT_CHECKBOX'),
      onPress: (isSelected: boolean) => void (isTicked = isSelected),
    };
    // The tick is held in a local variable until the popup is left, so ticking and unticking again
    // stores nothing.
    const hide = () => {
      if (isTicked) store.dispatch(popupsSlice.actions.hidePopup(mark));
    };
    // An explanation may come when its page has just closed.
    (popup.secondaryButton ? questions : notifications).immersivePopupV2(id, {
      ...popup,
      contents: [{ title, description, checkbox }],
      primaryButton: {
        label: confirmLabel ?? translate('GLOBALS.GENERAL.GOT_IT'),
        variant: 'primaryNeutral',
        // For a question this is the only place that stores the tick. If cancelling stored it as
        // well, the question would stay hidden and later changes would go through unasked.
        onPress() {
          hide();
          onConfirm?.();
        },
      },
      // Closing a question cancels it.
      onCloseHandler: popup.secondaryButton ? () => {} : hide,
    });
    // True tells the caller that the popup has the matter in hand; after false the caller has to
    // go on by itself, as no callback will come.
    return true;
  }

  const hasStain = () => isOn(getProgramDraft(store.getState())?.command.parameters.stainType);

  /** Changing the temperature cancels the stain treatment, so it asks first. Returns false when it needn't ask. */
  const showTempModal = (answers: { onConfirm?: () => void; onCancel?: () => void }) =>
    hasStain() &&
    explain({
      id: WASH_ID.WASH_PROGRAM_DETAIL_SHOW_IMMERSIVE_TEMP_STAIN,
      mark: 'CloseStainWarning',
      title: translate('GLOBALS.GENERAL.ATTENTION'),
      description: translate('STAIN_TYPE_LIST.ALERT.CHANGE_PARAMETER_DESCRIPTION'),
      illustrationName: 'COLORFUL_TSHIRT',
      confirmLabel: translate('GLOBALS.GENERAL.CONFIRM'),
      onConfirm: answers.onConfirm,
      secondaryButton: { label: translate('GLOBALS.GENERAL.CANCEL'), onPress: () => answers.onCancel?.() },
    });

  // Stays silent while no stain type is on, for example when the treatment was just switched off.
  // Until there is an address for the picture, a named illustration takes its place.
  const showStainModal = () =>
    hasStain() &&
    explain({
      id: WASH_ID.WASH_PROGRAM_DETAIL_SHOW_IMMERSIVE_STAIN,
      mark: 'CloseStainDescription',
      title: detailText('STAIN_POPUP_TITLE'),
      description: detailText('STAIN_POPUP_DESCRIPTION'),
      ...(stainPicture ? { mediaUrl: stainPicture } : { illustrationName: 'COLORFUL_TSHIRT' }),
    });

  const showActivatedHygienicModal = () =>
    explain({
      id: WASH_ID.WASH_PROGRAM_DETAIL_SHOW_ACTIVATED_HYGIENIC_OPTION,
      mark: 'CloseHygienicOption',
      title: detailText('HYGIENIC_POPUP_TITLE'),
      description: detailText('HYGIENIC_POPUP_DESCRIPTION'),
    });

  const showOpenDoorModal2 = () =>
    explain({
      id: WASH_ID.MAIN_OPTION_CONTAINER,
      mark: 'CloseOpenDoorEndCycleAlert',
      title: translate('WASHING_CMD&CTRL.NOTIFICATIONS_LIST.END_CYCLE_CLASSIC_DW_ASK_OPEN_DOOR_TITLE_2'),
      description: translate('WASHING_CMD&CTRL.NOTIFICATIONS_LIST.END_CYCLE_CLASSIC_DW_ASK_OPEN_DOOR_SUBTITLE'),
      mediaUrl: doorPicture.uri,
    });

  // This has no checkbox to silence it. A ref remembers that it was shown, so it comes once for as
  // long as the component stays mounted, however many of these options are changed.
  function showKindraWarningToast() {
    if (hasToldOfKindra.current) return;
    hasToldOfKindra.current = true;
    notifications.toastMessageV2(WASH_ID.WASH_PROGRAM_DETAIL_KINDRA_WARNING_TOAST, {
      text: detailText('KINDRA_WARNING_TOAST'),
      icon: { name: 'icon.cross.info' },
    });
  }

  // Keys without a branch do nothing, so a caller can pass the key of whatever was changed. For
  // temp, cancelling goes back a page, while confirming only closes the question, as no onConfirm
  // is given.
  function showOptionModal(key: string) {
    if (key === 'stain' || key === 'stainType') showStainModal();
    else if (key === 'sterilizationStatus') showActivatedHygienicModal();
    else if (key === 'temp') showTempModal({ onCancel: NavigationService.goBack });
    else if (key === 'openDoor') showOpenDoorModal2();
    else if (KINDRA_KEYS.some((kindra) => kindra === key)) showKindraWarningToast();
  }

  return { showOptionModal, showTempModal };
}
