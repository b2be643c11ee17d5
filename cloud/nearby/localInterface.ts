/*
 * Answers the requests that a phone makes while connected to an access point of an appliance. The
 * ssid selects the set of pages, the path selects the page, and its object becomes JSON with
 * status 200. An unknown path and a page that returns undefined both give 404.
 */
import type { LinkAnswer, LinkRequest } from '@/platform/appliance-link/types';
import { LocalPath, UPDATE_ACCESS_POINT } from '@/screens/enrollment/radio/model/accessPoints';
import { receiptOf } from './appliancePeripheral';
import type { NearbyAppliance } from './NearbyAppliance';

type Pages = Partial<
  Record<string, (appliance: NearbyAppliance, query: URLSearchParams, body: Buffer) => object | undefined>
>;

const enrollmentPages: Pages = {
  // The network's data is the query string itself, passed on as text.
  [LocalPath.configuration]: (appliance, query) => receiptOf(appliance, appliance.configure(query.toString())),
  [LocalPath.debugInfo]: ({ toldLog }) => toldLog,
};

const updatePages: Pages = {
  [LocalPath.firmware]: (appliance, query, file) =>
    receiptOf(appliance, appliance.install(file, query.get('md5'), query.get('version'))),
  [LocalPath.updateStatus]: ({ update }) => ({ response: update }),
  [LocalPath.debugInfo]: ({ isStrange, toldLog }) => (isStrange ? undefined : toldLog),
};

/** The response of an appliance to a phone that is connected to one of its access points. */
export function answerLocally(appliance: NearbyAppliance, ssid: string, { path, body = '' }: LinkRequest): LinkAnswer {
  // The host only lets `URL` parse a relative path; nothing is requested from it.
  const { pathname, searchParams } = new URL(path, 'https://appliance');
  const page = (UPDATE_ACCESS_POINT.test(ssid) ? updatePages : enrollmentPages)[pathname];
  const answer = page?.(appliance, searchParams, Buffer.from(body, 'base64'));
  return answer ? { status: 200, data: JSON.stringify(answer) } : { status: 404, data: 'Not found' };
}
