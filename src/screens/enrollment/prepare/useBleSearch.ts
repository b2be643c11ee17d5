import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { BLE_DEVICES_SEARCH_TIMEOUT_MS, filterBleDevices, type BleDeviceItem } from '../model/bleDevices';
import { advertisedName, nameCodeOf } from '../radio/model/bleProtocol';
import { easyEnrollSlice } from '../radio/state/easyEnrollSlice';
import { enrollmentSelectors as selectors } from '../state/enrollmentSlice';

/** The search has failed after this many scans without a result. */
const SEARCHES = 5;

const { initBle, startSearching, stopSearching, cleanDevices } = easyEnrollSlice.actions;

/**
 * Searches while `isWanted`. Appliances of the chosen type come first: one of them is `likely` the wanted one if it's
 * alone, or if its name ends like the known MAC address. The others are listed too, as a type may have another's name.
 */
export function useBleSearch(isWanted: boolean) {
  const dispatch = useAppDispatch();
  const found = useAppSelector(easyEnrollSlice.selectors.bleDevices);
  const macAddress = useAppSelector(
    (state) => selectors.serialNumberFromBE(state) && selectors.getApplianceMacAddress(state),
  );
  const type = useAppSelector(selectors.getApplianceTypeName);
  const [clock, setClock] = useState(() => ({ now: Date.now(), since: Date.now() }));

  const expected = type && macAddress && advertisedName(type, macAddress);
  const isExpected = ({ localName }: BleDeviceItem) => localName.toUpperCase() === expected;
  const isOfType = ({ localName }: BleDeviceItem) => localName.startsWith(nameCodeOf(type ?? ''));
  const rankOf = (device: BleDeviceItem) => Number(isOfType(device)) + Number(isExpected(device));
  const devices = filterBleDevices(found, clock.now).sort((one, other) => rankOf(other) - rankOf(one));
  const ofType = devices.filter(isOfType);
  // One with another name than expected may be a neighbour's that was only found first.
  const hasSearched = clock.now > clock.since;
  const isAlone = ofType.length === 1 && (!expected || hasSearched);
  const likely = ofType.find((device) => isAlone || isExpected(device));
  const hasOfType = ofType.length > 0;
  const hasFound = hasOfType || (devices.length > 0 && hasSearched);
  const hasGivenUp = devices.length === 0 && clock.now - clock.since >= SEARCHES * BLE_DEVICES_SEARCH_TIMEOUT_MS;
  const isSearching = isWanted && !hasGivenUp;

  useEffect(() => {
    if (!isSearching) return;
    dispatch(cleanDevices());
    dispatch(initBle());
    dispatch(startSearching());
    // There is no event for a device that has disappeared, so old ones are removed by a timer.
    let since = Date.now();
    let last = since;
    const tick = setInterval(() => {
      const now = Date.now();
      // A late tick means that the phone has slept: it couldn't find anything.
      if (now - last > 2 * BLE_DEVICES_SEARCH_TIMEOUT_MS) since = now;
      last = now;
      setClock({ now, since });
    }, BLE_DEVICES_SEARCH_TIMEOUT_MS);
    return () => {
      clearInterval(tick);
      dispatch(stopSearching());
    };
  }, [isSearching, dispatch]);

  const searchAgain = () => setClock({ now: Date.now(), since: Date.now() });
  return { devices, likely, hasOfType, hasFound, hasGivenUp, searchAgain };
}
