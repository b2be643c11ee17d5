import { expect, test } from 'vitest';
import { ENROLLMENT_ACCESS_POINT, expectedAccessPoint, isLikeAccessPoint, UPDATE_ACCESS_POINT } from './accessPoints';
import { advertisedName, APPLIANCE_NAME, typeOfName } from './bleProtocol';
import { crc16, fitsInPacket, LOCAL_UPDATE_PACKET, readPacket, makeWifiDataPacket } from './packets';

test('the check sum is that of the standard', () => {
  expect(crc16(Buffer.from('123456789'))).toEqual([0x29, 0xb1]);
});

test.each([
  ['Home', '', 'NTW_MODE=3&SSID=Home&PASSWORD=&'],
  ['My Net', "a&b=c+d!'", "NTW_MODE=3&SSID=My%20Net&PASSWORD=a%26b%3Dc%2Bd!'&"],
  ['Café', 'ü', 'NTW_MODE=3&SSID=Caf%C3%A9&PASSWORD=%C3%BC&'],
])('the packet for %s', (ssid, password, text) => {
  const checked = [0xa5, text.length + 5, 0x16, ...Buffer.from(text)];
  expect([...makeWifiDataPacket(ssid, password)]).toEqual([...checked, ...crc16(checked)]);
});

test('credentials fit up to the last byte that the length can tell', () => {
  expect(makeWifiDataPacket('Home', 'x'.repeat(219))[1]).toBe(255);
  const refused = ['x'.repeat(220), 'ü'.repeat(37), '\ud83d'];
  expect(refused.filter((password) => fitsInPacket('Home', password))).toEqual([]);
});

test('an appliance refuses packets that are changed or incomplete', () => {
  const packet = makeWifiDataPacket('Home', 'secret');
  const changed = Array.from(packet, (byte, place) => packet.with(place, byte ^ 1));
  expect([...changed, packet.subarray(0, -1)].filter(readPacket)).toEqual([]);
  expect([packet, LOCAL_UPDATE_PACKET].map((whole) => readPacket(whole)?.command)).toEqual([0x16, 0xfc]);
});

test.each([
  ['WIFIOVEN-4f2a', true, false],
  ['wifinursingcabinet-00FF', true, false],
  ['otaOven-4F2A', false, true],
  ['OTANURSINGCABINET-00FF', false, false],
  ['OTAOVEN-4F2', false, false],
  ['OTAOVEN-4F2A0', false, false],
  ['MyOTAOVEN-4F2A', false, false],
])('%s is for enrollment: %s, for updates: %s', (ssid, ...expected) => {
  expect([ENROLLMENT_ACCESS_POINT.test(ssid), UPDATE_ACCESS_POINT.test(ssid)]).toEqual(expected);
});

test('an access point is known by its type, whatever digits follow', () => {
  const names = ['WIFIWATERHEATER-4F2A', 'WifiWaterHeater-0001', 'WIFIHPWATERHEATER-4F2A', 'WIFI of Anna'];
  const wanted = [{}, { applianceTypeName: 'WH' }, { applianceTypeName: 'WH', macAddress: '02-00-00-00-4f-2a' }];
  const alike = wanted.map((each) => names.filter((name) => isLikeAccessPoint(expectedAccessPoint(each), name)));
  expect(alike.map(({ length }) => length)).toEqual([3, 2, 2]);
});

test.each(['REF', 'RVC', 'MAF', 'OV'])('the name of a %s tells its type, in each way of writing it', (type) => {
  for (const name of [advertisedName(type, '02-00-00-00-4f-2a'), `${type}-4F2A`, `${type}4f2a`])
    expect([APPLIANCE_NAME.test(name), typeOfName(name)]).toEqual([true, type]);
});
