/*
 * Shows stored service messages one at a time. The first message not marked as seen is shown; when
 * `show` resolves, it's marked in the popups slice, which makes the selector yield the next.
 */
import { useEffect, useRef } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import type { ServiceCommunication } from '../model/notificationRecords';
import { notificationsSlice } from '../state/notificationsSlice';
import { popupsSlice } from '../state/popupsSlice';
import { useNotification } from '../useNotification';

/**
 * The key under which a message is marked as seen. Messages without an id share one if their
 * titles are equal.
 */
const nameOf = ({ id, title }: ServiceCommunication) => `communication.${id ?? title}`;

/** Shows the maker's messages to all people, each once. */
export function useServiceCommunications() {
  const unseen = useAppSelector((state) =>
    notificationsSlice.selectors
      .getServiceCommunications(state)
      .find((message) => !popupsSlice.selectors.getPopup(state, nameOf(message))),
  );
  const shown = useRef<string>(undefined);
  const { show } = useNotification();
  const dispatch = useAppDispatch();

  useEffect(() => {
    if (!unseen || shown.current === nameOf(unseen)) return;
    // Set before `show`, because the effect may run again while the popup is open and the message
    // still counts as unseen.
    shown.current = nameOf(unseen);
    const { title, description = '' } = unseen;
    void show({
      id: '',
      notificationTypes: 'communicationServicePopup',
      props: { title: translate(title), description: translate(description), illustrationName: 'MAIL' },
    }).then(() => dispatch(popupsSlice.actions.hidePopup(nameOf(unseen))));
  }, [unseen, show, dispatch]);
}
