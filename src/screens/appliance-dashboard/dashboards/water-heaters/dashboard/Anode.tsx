/*
 * Reads the anode's state from the heater once and uses it twice: for a line that says the anode
 * is on, and as facts for the anode's popups. The popups are rendered even when the line is
 * hidden, since a reason for one may exist just when the anode isn't at work.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { BPSModeSvg } from '@/generated/icons/waterHeater';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { isInError } from '@/appliances/model/applianceErrors';
import { WHSeries } from '@/appliances/model/series';
import { configSlice } from '@/services/configuration/state/configSlice';
import { DuePopup } from '../../../components/DuePopup';
import { valuesOf } from '../model/heaterPhaseOf';
import { anodePopups } from './anodePopups';

/** Shows whether the electronic anode protects the tank. */
export function Anode({ macAddress }: { macAddress: string }) {
  const assets = useAppSelector(configSlice.selectors.getAssets);
  // Collects everything in one selection, so that the line and the popups judge the same state.
  const anode = useFromAppliance((heater) => {
    const { anodeLowLevelIndicate, anodeCommunicationStatus } = valuesOf(heater);
    const isConnected = heater?.connectionStatus?.category === 'CONNECTED';
    // All three must hold: a live connection, the UB5 series and no error. A UB5 heater that is
    // offline doesn't show the line, as its last report may be out of date.
    const isAtWork = isConnected && heater.series === WHSeries.UB5 && !isInError(heater);
    return { isConnected, isAtWork, anodeLowLevelIndicate, anodeCommunicationStatus };
  }, macAddress);
  return (
    <>
      {anode.isAtWork && (
        <List.Item>
          <Item.Info
            title={translate('WH.DASHBOARD.ELECTRONIC_ANODE_ON')}
            leadingIcon={{ iconMonochromeName: BPSModeSvg }}
          />
        </List.Item>
      )}
      {anodePopups.map((popup) => (
        <DuePopup key={popup.id} popup={popup} facts={{ ...anode, macAddress, assets }} />
      ))}
    </>
  );
}
