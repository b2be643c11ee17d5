/*
 * Checks that a person's pollen level is left out of stored JSON and masked in what is logged,
 * while the parameter's definition is kept.
 */
import { expect, test } from 'vitest';
import { jsonWithoutHealthData } from './healthData';
import { withoutSecrets } from './withoutSecrets';

test('whether somebody is allergic is neither stored nor logged', () => {
  const definitions = { pollenLevel: { typology: 'range' } };
  const record = { definitions, status: { pollenLevel: { parNewVal: '1' } }, sent: { pollenLevel: '1', voc: '2' } };
  // The replacer returns undefined for the value, which drops the key, so `status` remains as an
  // empty object.
  expect(JSON.parse(jsonWithoutHealthData(record))).toEqual({ definitions, status: {}, sent: { voc: '2' } });

  const voc = { parName: 'voc', parNewVal: '2' };
  expect(withoutSecrets([record.sent, [{ parName: 'pollenLevel', parNewVal: '1' }, voc]])).toEqual([
    { pollenLevel: '***', voc: '2' },
    ['***', voc],
  ]);
});

test('an answer that is JSON inside a text is masked like a record', () => {
  const answer = {
    apScan: [{ ssid: 'Neighbours', rssi: -60 }],
    personName: 'Ada',
    password: 's3cret',
    pollenLevel: '1',
  };
  expect(withoutSecrets(JSON.stringify(answer))).toBe(
    '{"apScan":[{"ssid":"***","rssi":-60}],"personName":"***","password":"***","pollenLevel":"***"}',
  );
  // Text that merely starts like JSON can't be parsed, so it stays text and loses just the query
  // of its address.
  expect(withoutSecrets('{not JSON at https://kuv.example/a?b=c')).toBe('{not JSON at https://kuv.example/a');
});
