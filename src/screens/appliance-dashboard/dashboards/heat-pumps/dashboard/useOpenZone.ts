/*
 * Gives a function that opens the right screen for a zone, depending on whether its type attribute
 * says that room thermostats control it. It may then show an explanation over the new screen,
 * unless that has been shown before.
 */
import { useRef } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { getMappedAttributes } from '@/appliances/state/activeAppliance';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import type { Zone } from '@/services/model/records/heatPump';
import { ZoneType } from '../model/configuration';

const { THERMOSTAT_ACTIVATED } = NotificationIds.ATW_ID;

/** Opens a zone. The first time, a message explains that it's controlled by its rooms' thermostats, if that is so. */
export function useOpenZone() {
  const attributes = useAppSelector(getMappedAttributes);
  const notifications = useNotification();
  // A ref remembers the message without another render, and only as long as the component stays
  // mounted. The check of isAlreadyPushed comes in addition to it.
  const isTold = useRef(false);
  return ({ id }: Zone) => {
    // The attribute is named after the zone's id: id 2 reads zone2Type.
    const hasThermostats = attributes[`zone${id}Type`] === ZoneType.ROOM_CONTROLLER;
    NavigationService.navigate(hasThermostats ? 'ThermostatsStatus' : 'HeatingModeZone', { idZone: String(id) });
    if (!hasThermostats || isTold.current || notifications.isAlreadyPushed(THERMOSTAT_ACTIVATED)) return;
    isTold.current = true;
    notifications.immersivePopup(THERMOSTAT_ACTIVATED, {
      title: translate('ATW.THERMOSTATS.ACTIVE_TITLE'),
      description: translate('ATW.THERMOSTATS.ACTIVE_DESCRIPTION'),
      primaryButtonText: translate('GLOBALS.GENERAL.GOT_IT_2'),
      noSecondaryButton: true,
    });
  };
}
