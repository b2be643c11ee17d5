/*
 * Edits one inventory item or shopping list entry and leaves once its changes are settled. The
 * `item` prop only seeds the draft; `finishedItem` turns the edited values into a storable item,
 * and `useSaveAsYouGo` compares that with what it has sent. Leaving takes two steps: `isLeaving`
 * waits for the running request, then `isDone` lifts the leave guard and starts the navigation. An
 * entry from the cart isn't saved while typing, and quitting it asks first.
 */
import { useState } from 'react';
import { useLeaveGuard } from '@/_shared/blocks/draft-page/useLeaveGuard';
import { Box } from '@/_shared/design-system/components/Box';
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { useInSight } from '@/_shared/design-system/components/overlay/useInSight';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { UnderHeaderContext } from '@/_shared/design-system/components/page/UnderHeaderContext';
import { DefaultHeader } from '@/_shared/kuv-ui/components/headers/DefaultHeader';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import type { Routes } from '@/app/core/Routes';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useClosePage } from '@/app/core/useClosePage';
import { useWhen } from '@/app/core/useWhen';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { usePageNotification } from '@/notifications/usePageNotification';
import { WIDGET } from '../../model/inventoryKey';
import { shownName } from '../../model/shownName';
import { smartInventorySlice } from '../../state/smartInventorySlice';
import type { Field } from '../model/fields';
import { finishedItem } from '../model/finishedItem';
import { problemOf } from '../model/problemOf';
import { useItemDraft } from '../useItemDraft';
import { saveStateTexts, useSaveAsYouGo } from '../useSaveAsYouGo';
import type { StoredItem } from '../useStoredItem';
import { SmartInventoryItemForm } from './SmartInventoryItemForm';

const { actions } = smartInventorySlice;
const { EXIT_SHOPPING_LIST_ITEM_VALIDATION, SOME_CHANGES_TO_ITEM } = NotificationIds.SMART_INVENTORY_ID;

/** The fields for an entry that isn't bought yet: no place and no expiry date, and the cloud keeps no unit. */
const TO_BUY: readonly Field[] = ['name', 'category', 'quantity', 'note', 'tags'];

/**
 * Saves changes automatically, and closes after the last one has been saved. For an entry in the cart only "Confirm"
 * saves.
 */
export function StoredItemEditor(props: Routes['SmartInventoryEditItem'] & StoredItem) {
  const { macAddress, editItem, fromShoppingListCartItemsValidation: isFromCart = false } = props;
  const dispatch = useAppDispatch();
  const { immersivePopup, isAlreadyPushed, toastMessage } = usePageNotification();
  // Fixed at the first render, so a newer `item` prop, as after a save, neither resets the form
  // nor shifts the base that changes are compared with.
  const [start] = useState(props.item);
  const draft = useItemDraft(start);
  // An emptied field falls back to the start value here: if "Milk" is cleared, `item` still has
  // "Milk", so the gap is never sent.
  const item = finishedItem(draft ?? start, start);
  const { state, saveNow, isChanged } = useSaveAsYouGo(item, props.save, isFromCart);
  const [isLeaving, setIsLeaving] = useState(false);
  const [isDone, setIsDone] = useState(false);

  const closePage = useClosePage();
  const isInSight = useInSight();
  useWhen(isDone, () => {
    if (isFromCart) return closePage();
    // `isChanged` compares with the first values, so a quantity that goes from 2 to 3 and back to
    // 2 ends without a message.
    if (!editItem && isChanged && state === 'saved') {
      const value = shownName(item.name);
      const message = translate('HUBS.WIDGET.SMART_INVENTORY_TEXT.ITEM_EDITED_IN_INVENTORY_ALERT', { value });
      toastMessage(SOME_CHANGES_TO_ITEM, { icon: 'checkmark', message });
    }
    dispatch(actions.retrieveSmartInventoryItems({ macAddress }));
    const screen = editItem ? Screen.ShoppingListDetail : Screen.SmartStorage;
    // Closing is enough in the widget, when this page isn't in sight, or when the target screen is
    // open already. Otherwise the dashboard is opened, with `editItem` telling it which list to
    // show.
    if (macAddress === WIDGET || !isInSight || NavigationService.isOpen(screen)) return closePage();
    NavigationService.navigate(Screen.ApplianceDashboardWithTab, { screen, editItem });
  });

  // Sets state during rendering, which is fine in React as `isLeaving` is cleared in the same pass
  // and the block can't repeat. After a failure `isDone` stays false, so the page remains with its
  // error box.
  if (isLeaving && state !== 'saving') {
    setIsLeaving(false);
    setIsDone(state === 'saved');
  }
  // Both calls belong to one batch: the next render has `isLeaving` together with the state
  // 'saving', and waits. With nothing to send the state stays 'saved', and the page closes at
  // once.
  const saveAndLeave = () => {
    saveNow();
    setIsLeaving(true);
  };

  const askToQuit = (onPressPrimaryButton: () => void) => {
    // Both the back button and the leave guard get here, so the question may be open already.
    if (isAlreadyPushed(EXIT_SHOPPING_LIST_ITEM_VALIDATION)) return;
    immersivePopup(EXIT_SHOPPING_LIST_ITEM_VALIDATION, {
      isBgRed: true,
      title: translate('REF.INVENTORY.EXIT_MODAL_TITLE'),
      description: translate('REF.INVENTORY.EXIT_MODAL_DESC'),
      primaryButtonText: translate('GLOBALS.GENERAL.YES_QUIT'),
      secondaryButtonText: translate('GLOBALS.GENERAL.CANCEL'),
      onPressPrimaryButton,
    });
  };
  const back = () => {
    if (isFromCart) askToQuit(() => setIsDone(true));
    // A second press, or one after a failure, closes the page without waiting for the request.
    else if (isLeaving || state === 'failed') setIsDone(true);
    else saveAndLeave();
  };
  // Doesn't wait for the answer. The change has to be sent before going on, because unmounting
  // cancels the debounced save.
  const saveFirst = (goOn: () => void) => {
    saveNow();
    goOn();
  };
  // For the cart `state` is no help: edits that are held back don't count as 'saving', so it can
  // be 'saved' with unsent edits.
  const isUnsaved = !isDone && (isFromCart ? isChanged : state !== 'saved');
  useLeaveGuard(isUnsaved, isFromCart ? askToQuit : saveFirst, { back: isDone ? undefined : back });

  // Checks the draft, not `item`, where an empty name or quantity has already been replaced. Only
  // an entry from the cart needs an expiry date.
  const problem = draft && problemOf(draft, isFromCart);
  return (
    <Box flex={1} backgroundColorKey="kuv_sem_color_surface_low">
      <DefaultHeader
        title={isFromCart ? 'GLOBALS.GENERAL.ADD_ITEM' : 'REF.SHOPPING_LIST.ITEM'}
        subtitle={editItem ? '' : translate(saveStateTexts[state])}
        backIcon
        leftAction={back}
      />
      <UnderHeaderContext value>
        <PageFrame
          buttons={{
            buttonPrimary: {
              label: translate('GLOBALS.GENERAL.CONFIRM'),
              isDisabled: !!problem,
              disabledReason: problem && translate(problem),
              isLoading: isLeaving,
              onPress: saveAndLeave,
              testID: 'confirm-item',
            },
            buttonGhost: { label: translate('REF.INVENTORY.DELETE'), variant: 'dangerGhost', onPress: props.remove },
          }}
        >
          {state === 'failed' && (
            <InfoBoxStandalone
              type="error"
              description={translate('REF.SMART_INVENTORY.NOT_SAVED')}
              button={{ label: translate('GLOBALS.GENERAL.TRY_AGAIN'), onPress: saveNow }}
            />
          )}
          {draft && (
            <SmartInventoryItemForm macAddress={macAddress} fields={editItem && !isFromCart ? TO_BUY : undefined} />
          )}
        </PageFrame>
      </UnderHeaderContext>
    </Box>
  );
}
