import { createHash } from 'node:crypto';
import type { Area } from '../http/httpServer';
import { Refusal } from '../http/Refusal';

const BYTES = 192 * 1024;

/** Simulated appliances run no firmware: any bytes will do that differ from version to version. */
const firmwareFile = (version: string) => Buffer.alloc(BYTES, createHash('sha256').update(version).digest());

export const md5OfFirmware = (version: string) => createHash('md5').update(firmwareFile(version)).digest('hex');

/** "firmware/VERSION.bin". With "?damaged" its last byte is missing. */
export const serveFirmware: Area = ({ address, query }) => {
  const [, version] = /^firmware\/(.+)\.bin$/.exec(address) ?? [];
  if (!version) throw new Refusal(404, { error: 'No such firmware' });
  const body = firmwareFile(version).subarray(0, 'damaged' in query ? -1 : undefined);
  return { body, contentType: 'application/octet-stream' };
};
