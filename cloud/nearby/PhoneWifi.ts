import type { ApplianceLink, LinkRequest } from '@/platform/appliance-link/types';
import type { Wifi } from '@/platform/wifi/types';
import { answerLocally } from './localInterface';
import type { Nearby } from './Nearby';
import type { Router } from './routers';

/** The router of the home has the same address as an appliance, and a page for everything that it's asked. */
const ROUTER_PAGE = { status: 200, data: '<!doctype html><title>Home</title>' };
const ACCESS_POINT = { password: '', frequency: 2412, level: -40 };

/** The Wi-Fi of one phone, and the requests that it sends to an appliance's access point. */
export class PhoneWifi implements Wifi, ApplianceLink {
  /** The network that the phone has joined instead of the home's. */
  private joined?: string;
  private readonly nearby: Nearby;

  constructor(nearby: Nearby) {
    this.nearby = nearby;
  }

  get current() {
    return this.inRange.find(({ ssid }) => ssid === this.joined) ?? this.inRange[0];
  }

  async isEnabled() {
    return this.nearby.switches.wifi;
  }

  async enable() {
    this.nearby.flip({ wifi: true });
  }

  async requestLocationAccess() {
    return this.nearby.switches.location !== 'refused';
  }

  async isLocationOn() {
    return this.nearby.switches.location !== 'off';
  }

  async promptForLocation() {
    if (this.nearby.switches.location === 'off') throw Object.assign(new Error('Declined'), { code: 'ERR00' });
    return 'already-enabled' as const;
  }

  async networks() {
    if (this.nearby.switches.location !== 'on') throw new Error('No scan without the location');
    return this.inRange.map(({ ssid, frequency, level }) => ({ SSID: ssid, frequency, level }));
  }

  async join(ssid: string, password: string) {
    if (this.inRange.find((router) => router.ssid === ssid)?.password !== password)
      throw new Error('Unable to connect');
    this.joined = ssid;
  }

  async joinByPrefix(prefix: string) {
    await this.join(this.inRange.find(({ ssid }) => ssid.startsWith(prefix))?.ssid ?? prefix, '');
  }

  async preferCurrent() {}

  /** After an update the appliance closes that access point. The next one of its type could be mistaken for it. */
  async leave() {
    const left = this.nearby.appliances.find(({ accessPoints }) => accessPoints.includes(this.joined ?? ''));
    if (left?.update === 'SUCCESS') left.update = 'NONE';
    this.joined = undefined;
  }

  async currentSsid() {
    return this.mustBeOnOne().ssid;
  }

  async request(request: LinkRequest) {
    const { ssid } = this.mustBeOnOne();
    const appliance = this.nearby.appliances.find(({ accessPoints }) => accessPoints.includes(ssid));
    if (!appliance) return ROUTER_PAGE;
    if (appliance.fault === 'mute') throw new Error('The appliance does not answer');
    const answer = answerLocally(appliance, ssid, request);
    if (!appliance.accessPoints.includes(ssid)) throw new Error('The appliance has closed the connection');
    return answer;
  }

  private get inRange(): Router[] {
    const { switches, routers, appliances } = this.nearby;
    const accessPoints = appliances.flatMap((each) => each.accessPoints).map((ssid) => ({ ssid, ...ACCESS_POINT }));
    return switches.wifi ? [...routers, ...accessPoints] : [];
  }

  private mustBeOnOne() {
    if (!this.current) throw new Error('The phone is on no network');
    return this.current;
  }
}
