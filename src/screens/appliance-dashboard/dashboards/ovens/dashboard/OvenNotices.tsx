/*
 * Gathers facts about an oven and hands them to lists of popups, one list for steam and one for
 * camera and stored recipes. Each popup gets the same facts object of its list, which also carries
 * the action that a popup may call.
 */
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { useParameter } from '@/appliances/hooks/useParameter';
import { useSendCommand } from '@/appliances/hooks/useSendCommand';
import { activeApplianceStatus } from '@/appliances/state/activeAppliance';
import { DuePopup } from '../../../components/DuePopup';
import { useReach } from '../../../components/useReach';
import { canDrive } from '../../../model/reach';
import { ovenFeaturesSlice } from '../state/ovenFeaturesSlice';
import { ovenPopups, steamPopups } from './ovenPopups';

const { actions, selectors } = ovenFeaturesSlice;

/** Popups for the water system of steam ovens. */
export function SteamModalsNotifications() {
  const send = useSendCommand();
  const reach = useReach();
  const phase = useAppSelector(activeApplianceStatus);
  // Some facts call hooks while the object is built. In the first one the hook stands left of the
  // && and so runs on each render; behind the reach check it would be skipped at times and upset
  // the order of hooks.
  const facts = {
    isTankEmpty: useParameter('steamTankStatus') === '1' && reach !== 'OFFLINE',
    hasWaterLeft: useParameter('residualWaterStatus') === '1',
    needsDescaling: useParameter('descalingStatus') === '1',
    isReady: canDrive(reach) && (phase === 'READY' || phase === 'END'),
    drain: () => send('setParameters', { definition: {}, choices: { waterDischargeStatus: 1 } }),
  };
  return steamPopups.map((popup) => <DuePopup key={popup.id} popup={popup} facts={facts} />);
}

/** Shows faults of the camera, and the result of storing a recipe in the oven. */
export function OvenNotices() {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const jollyChange = useAppSelector((state) => selectors.getJollyChangeOf(state, macAddress));
  const facts = {
    hasCameraFault: useParameter('cameraErrorStatus') === '1',
    isJollySaved: useAppSelector(selectors.getShowJollyFunctionSavedPopup) && jollyChange === 'saved',
    // The editor itself tells of a full oven, unless it has been left.
    hasJollyFailed: ['full', 'failed', 'unconfirmed'].includes(jollyChange ?? ''),
    // Clears both the result and the flag. A flag left set would let the next 'saved' result show
    // its popup by itself.
    forgetJollyChange() {
      dispatch(actions.setJollyChange(undefined));
      dispatch(actions.setShowJollyFunctionSavedPopup(false));
    },
  };
  return ovenPopups.map((popup) => <DuePopup key={popup.id} popup={popup} facts={facts} />);
}
