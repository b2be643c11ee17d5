/*
 * Presents a simulated appliance as a Bluetooth peripheral through which a phone enrolls it. A
 * written request is parsed into a packet, its command picks a function from `answers`, and the
 * JSON result returns in notifications that fit the link. The appliance's `fault` and `isStrange`
 * are read at each call, so changing them takes effect on an existing peripheral.
 */
import {
  APPLIANCE_MARKS,
  Characteristic,
  END_OF_ANSWER,
  ENROLL_SERVICE,
} from '@/screens/enrollment/radio/model/bleProtocol';
import { PacketCommand, readPacket } from '@/screens/enrollment/radio/model/packets';
import { beforeLog } from '../dialect/radioTraits';
import type { NearbyAppliance } from './NearbyAppliance';
import type { Link, Peripheral } from './Peripheral';

/**
 * Each notification spends three bytes of the MTU on its header, so an MTU of 23 leaves 20 for
 * data.
 */
const HEADER_BYTES = 3;
/** The company id that is reserved for tests. */
const COMPANY = [0xff, 0xff];
/** Every peripheral has these two before its own. */
const STANDARD_SERVICES = ['1800', '1801'].map((uuid) => ({ uuid, characteristicUuids: [] }));

export const receipt = (isTaken: boolean) => ({ response: isTaken ? 'SUCCESS' : 'ERROR' });

/** The answer to the data of a network, or to a file. That it holds anything has not been promised. */
export const receiptOf = (appliance: NearbyAppliance, isTaken: boolean): object =>
  isTaken && appliance.isStrange ? {} : receipt(isTaken);

/**
 * A command that isn't listed gives undefined, which `write` turns into an ERROR receipt.
 */
const answers: Partial<Record<number, (appliance: NearbyAppliance, body: string) => object>> = {
  [PacketCommand.wifiCredentials]: (appliance, body) => receiptOf(appliance, appliance.configure(body)),
  [PacketCommand.firmwareLog]: ({ toldLog }) => toldLog,
  [PacketCommand.firmwareInfo]: ({ log: { debugInfo: _, ...plate } }) => plate,
  [PacketCommand.localUpdate](appliance) {
    appliance.update = 'WAITING';
    return receipt(true);
  },
};

function send(answer: object, link: Link) {
  // The pieces carry neither length nor count, so this last byte is what marks the end of an
  // answer.
  const line = Buffer.concat([Buffer.from(JSON.stringify(answer)), Buffer.of(END_OF_ANSWER)]);
  // With an MTU of 23, a line of 45 bytes goes out as 20, 20 and 5. The MTU has to exceed the
  // header, or `start` would not advance.
  const room = link.mtu - HEADER_BYTES;
  for (let start = 0; start < line.length; start += room)
    link.notify(Characteristic.answer, line.subarray(start, start + room));
}

/** The Bluetooth side of an appliance. */
export function appliancePeripheral(appliance: NearbyAppliance, rssi: number): Peripheral {
  const address = Buffer.from(appliance.macAddress.replaceAll('-', ''), 'hex');
  const manufacturerData = Buffer.of(...COMPANY, ...address, APPLIANCE_MARKS[0]!).toString('base64');
  const isHeard = () => appliance.isPairing && appliance.fault !== 'hidden' && appliance.fault !== 'noBluetooth';
  return {
    id: appliance.macAddress.replaceAll('-', ':').toUpperCase(),
    services: [...STANDARD_SERVICES, { uuid: ENROLL_SERVICE, characteristicUuids: Object.values(Characteristic) }],
    get acceptsLinks() {
      // With this fault the appliance is still advertised as connectable, but a link to it isn't
      // accepted.
      return isHeard() && appliance.fault !== 'refusesLink';
    },
    advertisement() {
      const { bluetoothName: name } = appliance;
      return isHeard() ? { name, localName: name, rssi, manufacturerData, isConnectable: true } : undefined;
    },
    read(uuid) {
      if (uuid !== Characteristic.macAddress) throw new Error('The characteristic cannot be read');
      return address;
    },
    write(uuid, value, link) {
      if (uuid !== Characteristic.request) throw new Error('The characteristic cannot be written');
      const packet = readPacket(value);
      // Both faults return before `answers` is consulted, so the credentials never reach
      // `configure` and the appliance stays as it was.
      if (appliance.fault === 'dropsLink' && packet?.command === PacketCommand.wifiCredentials) return link.drop();
      if (appliance.fault === 'mute') return;
      if (appliance.isStrange && packet?.command === PacketCommand.firmwareLog) send(beforeLog, link);
      // The command runs before the next check, so a strange appliance is already WAITING for its
      // update when it drops the link without a receipt.
      const answer = packet && answers[packet.command]?.(appliance, packet.body);
      // One may need its radio for the access point at once.
      if (appliance.isStrange && packet?.command === PacketCommand.localUpdate) return link.drop();
      send(answer ?? receipt(false), link);
    },
  };
}
