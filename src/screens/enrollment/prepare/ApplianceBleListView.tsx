/*
 * Renders one selectable row per device and keeps no state: the parent owns the selection and
 * receives the whole device when a row is pressed.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import type { BleDeviceItem } from '../model/bleDevices';
import { WifiSignalImage } from '../model/networks';

interface ApplianceBleListViewProps {
  /**
   * Ids must be unique, as they are the React keys and also decide which row is marked.
   */
  devices: readonly BleDeviceItem[];
  selectedId?: string;
  onSelect: (device: BleDeviceItem) => void;
}

/** The devices that a search has found, to choose one from. */
export const ApplianceBleListView = ({ devices, selectedId, onSelect }: ApplianceBleListViewProps) => (
  <List.Item>
    {devices.map((device) => (
      <Item.Select
        key={device.id}
        title={device.label}
        description={device.localName}
        leadingIcon={{ iconMonochromeName: WifiSignalImage(device.number) }}
        isSelected={device.id === selectedId}
        onPress={() => onSelect(device)}
      />
    ))}
  </List.Item>
);
