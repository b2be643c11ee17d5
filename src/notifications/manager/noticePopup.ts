import type { Action } from '@reduxjs/toolkit';
import { translate } from '@/app/core/translate';
import { checkboxBaseProps } from '../model/checkboxBaseProps';
import { hiddenNameOf } from '../model/hiddenNotices';
import type { Notice } from '../model/Notice';
import { noticePicture, type NoticePicture } from '../model/noticePicture';
import { NotificationTypes, type NotificationRequest } from '../model/NotificationRequest';
import type { NoticeType } from '../model/NoticeType';
import { noticeVariables } from '../model/noticeVariables';
import type { NoticeFinderInput } from '../noticeFinders';
import { popupsSlice } from '../state/popupsSlice';
import { confirmNotice, markAsRead, runAction } from './confirmNotice';

/** How a kind of notice is shown. Its texts are defaults for a notice without its own. */
export interface NoticeRow extends Pick<Notice, 'title' | 'message' | 'confirmLabel' | 'cancelLabel'> {
  picture?: NoticePicture;
  isAlarm?: boolean;
  /** Adds the checkbox "Don't show this again". Returns the action that stores the choice. */
  hideBy?: (notice: Notice) => Action;
  /** An additional action of the main button, besides the notice's own. */
  onConfirm?: (given: NoticeFinderInput) => void;
  /** An additional action of the second button, besides the notice's own. */
  onCancel?: (given: NoticeFinderInput) => void;
  /** Called when the popup closes, for whatever reason. */
  onEnd?: (given: NoticeFinderInput) => void;
}

export type NoticeRows = { readonly [Type in NoticeType]?: NoticeRow };

/** Hides this kind of notice from this appliance. */
export const hideNotice = (notice: Notice) => popupsSlice.actions.hidePopup(hiddenNameOf(notice));

/** Undefined for a notice without any text. */
export function noticePopup(given: NoticeFinderInput, row: NoticeRow = {}): NotificationRequest | undefined {
  const { activeNotification: notice, applianceName, assets, dispatch } = given;
  const { title, message, confirmLabel, cancelLabel, checkboxLabel, checkboxAction, cancelAction } = {
    ...row,
    ...notice,
  };
  if (!title && !message) return undefined;
  const text = (key: string | undefined) => key && translate(key, noticeVariables(notice, applianceName));
  const hideBy = checkboxAction ? undefined : row.hideBy;
  const hideIf = (isSelected: boolean) => {
    if (isSelected && hideBy) dispatch(hideBy(notice));
  };
  // The ways out without a button don't tell whether the box is ticked.
  let isTicked = false;
  const close = () => hideIf(isTicked);

  return {
    id: '',
    category: notice.type,
    notificationTypes: NotificationTypes.ImmersivePopup,
    props: {
      title: text(title),
      description: text(message),
      imageUri: row.isAlarm ? 'DANGER' : row.picture && noticePicture(row.picture, assets),
      isCloseButtonVisible: true,
      ...checkboxBaseProps(text(checkboxLabel), !!(hideBy ?? checkboxAction)),
      checkboxButtonAction(isChecked) {
        isTicked = isChecked;
      },
      onPressCloseButton: close,
      onBackdropPress: close,
      primaryButtonText: text(confirmLabel ?? 'GLOBALS.GENERAL.GOT_IT'),
      onPressPrimaryButton(isSelected) {
        hideIf(isSelected);
        row.onConfirm?.(given);
        dispatch(confirmNotice(notice, isSelected));
      },
      secondaryButtonText: text(cancelLabel),
      onPressSecondaryButton(isSelected) {
        hideIf(isSelected);
        row.onCancel?.(given);
        if (cancelAction) dispatch(runAction(notice, { ...cancelAction, isAside: true }));
        dispatch(markAsRead(notice));
        row.onEnd?.(given);
      },
      completeImmersivePopup: () => row.onEnd?.(given),
    },
  };
}

/** The popup for a notice by its row; undefined if the table has none. */
export function popupFrom(rows: NoticeRows, given: NoticeFinderInput) {
  const row = Object.entries(rows).find(([type]) => type === given.activeNotification.type)?.[1];
  return row && noticePopup(given, row);
}
