/* A packet: start byte, total length, command, body, and two bytes that close it. */

const START = 0xa5;
const HEAD_BYTES = 3;
const CHECK_BYTES = 2;
/** The length is one byte. */
const MAX_PACKET_BYTES = 255;

export const PacketCommand = {
  wifiCredentials: 0x16,
  firmwareLog: 0x17,
  localUpdate: 0xfc,
  firmwareInfo: 0xfd,
} as const;

/** CRC-16/CCITT-FALSE, high byte first. */
export function crc16(bytes: Iterable<number>): [number, number] {
  let crc = 0xffff;
  for (const byte of bytes) {
    crc ^= byte << 8;
    for (let bit = 0; bit < 8; bit++) crc = (crc & 0x8000 ? (crc << 1) ^ 0x1021 : crc << 1) & 0xffff;
  }
  return [crc >> 8, crc & 0xff];
}

function packetOf(command: number, ascii = ''): Uint8Array {
  const length = HEAD_BYTES + ascii.length + CHECK_BYTES;
  if (length > MAX_PACKET_BYTES) throw new RangeError(`A packet holds ${MAX_PACKET_BYTES} bytes at most`);
  const checked = [START, length, command, ...Array.from(ascii, (letter) => letter.charCodeAt(0))];
  return Uint8Array.from([...checked, ...crc16(checked)]);
}

/** The same text in the packet and in the query to the access point. */
export const credentialText = (ssid: string, password: string) =>
  `NTW_MODE=3&SSID=${encodeURIComponent(ssid)}&PASSWORD=${encodeURIComponent(password)}`;

/** Throws if `fitsInPacket` is false. */
export const makeWifiDataPacket = (ssid: string, password: string) =>
  packetOf(PacketCommand.wifiCredentials, `${credentialText(ssid, password)}&`);

/** False if the escaped text is too long (an umlaut needs six bytes) or has an unpaired surrogate. */
export function fitsInPacket(ssid: string, password: string): boolean {
  try {
    makeWifiDataPacket(ssid, password);
    return true;
  } catch {
    return false;
  }
}

export const FIRMWARE_LOG_PACKET = packetOf(PacketCommand.firmwareLog);

// These two end with fixed bytes instead of a checksum.
export const FIRMWARE_INFO_PACKET = Uint8Array.of(START, 5, PacketCommand.firmwareInfo, 0xf4, 0x2a);
export const LOCAL_UPDATE_PACKET = Uint8Array.of(START, 5, PacketCommand.localUpdate, 0xff, 0x3b);

const isSame = (one: ArrayLike<number>, other: ArrayLike<number>) =>
  Array.from(one).join() === Array.from(other).join();

/** Parses a packet, as the appliance does. Undefined for an invalid one. */
export function readPacket(packet: Uint8Array): { command: number; body: string } | undefined {
  const [start, length, command] = packet;
  const isFixed = [FIRMWARE_INFO_PACKET, LOCAL_UPDATE_PACKET].some((fixed) => isSame(fixed, packet));
  const isChecked = isSame(crc16(packet.subarray(0, -CHECK_BYTES)), packet.subarray(-CHECK_BYTES));
  if (start !== START || length !== packet.length || command === undefined || !(isFixed || isChecked)) return undefined;
  return { command, body: String.fromCharCode(...packet.subarray(HEAD_BYTES, -CHECK_BYTES)) };
}
