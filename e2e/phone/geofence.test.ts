import { setTimeout as pause } from 'node:timers/promises';
import { describe, expect, onTestFinished, test } from 'vitest';
import { startCloud } from '../../scripts/cloud.mjs';
import { platforms, type Platform } from './bundles';
import { within, type Point, type View } from './native/ViewTree';
import { openPhone, type Phone } from './openPhone';
import { pressInTurn } from './pressInTurn';

const email = 'home@kuv.example';
const ENTER = 1;
const EXIT = 2;
/** An iPhone drops the others without a word. */
const MOST_ON_IPHONE = 20;

/** A phone whose user grants access to the location. It records the regions that the app monitors. */
function openLocatedPhone(platform: Platform, options: Parameters<typeof openPhone>[1]) {
  const phone = openPhone(platform, options);
  const allowed = async () => ({ status: 'granted', granted: true, canAskAgain: true });
  const here = { latitude: 45.46, longitude: 9.18 };
  const watched = { regions: [] as { identifier: string }[] };
  const allow = (kind: string) => () => {
    Object.assign(phone.modules.ExpoLocation!, { [`get${kind}PermissionsAsync`]: allowed });
    return allowed();
  };
  Object.assign(phone.modules.ExpoLocation!, {
    requestForegroundPermissionsAsync: allow('Foreground'),
    requestBackgroundPermissionsAsync: allow('Background'),
    getCurrentPositionAsync: async () => ({ coords: here }),
    startGeofencingAsync: async (_: string, { regions }: typeof watched) =>
      void (watched.regions = platform === 'ios' ? regions.slice(0, MOST_ON_IPHONE) : regions),
    stopGeofencingAsync: async () => void (watched.regions = []),
    hasStartedGeofencingAsync: async () => watched.regions.length > 0,
  });
  // The person has allowed it at the first start.
  if (options.memory) for (const kind of ['Foreground', 'Background']) void allow(kind)();
  const tell = (eventType: number) => (region: object | undefined) =>
    phone.modules.ExpoTaskManager!.emit('executeTask', {
      data: { eventType, region },
      executionInfo: { eventId: '1', taskName: 'kuv-geofence' },
    });
  return { ...phone, here, regions: () => watched.regions, arriveAt: tell(ENTER), leaveFrom: tell(EXIT) };
}

/** Selects a pin on the open map, and expects each pin's tip on its place, by the rules of an iPhone. */
async function expectPinsInPlace(phone: Phone) {
  const hint = 'Tap a pin to see its supermarket.';
  const named = (part: string) => phone.views().filter(({ name }) => name === part);
  await phone.see(hint);
  await expect.poll(() => named('RNMapsMapView')).toHaveLength(1);
  phone.tell(named('RNMapsMapView')[0]!, 'topMapReady', {});
  await expect.poll(() => named('RNMapsMarker').length).toBeGreaterThan(1);
  phone.tell(named('RNMapsMarker')[0]!, 'topPress', {});
  await expect.poll(() => phone.texts()).not.toContain(hint);

  const boxOf = ({ tag }: View) => phone.painted().find(({ view }) => view.tag === tag)!.box;
  /** Views that only lay out others aren't created. */
  const isCreated = ({ name, props }: View) => name === 'RNSVGSvgView' || props.collapsable === false;
  const pins = named('RNMapsMarker').map((marker) => {
    const inside = within(marker).filter(isCreated).map(boxOf);
    // A marker is as high as the first view in it. The map puts its middle on the place, and moves it by the offset.
    const { height } = inside[0]!;
    const drawing = inside.at(-1)!;
    const offset = marker.props.centerOffset as Point | undefined;
    return { height, tip: drawing.y + drawing.height - boxOf(marker).y - height / 2 + (offset?.y ?? 0) };
  });
  // A marker never shrinks again, so a selected one has to be as high as the others.
  expect(pins).toEqual(pins.map(() => ({ height: pins[0]!.height, tip: 0 })));
}

const keptPlaces = ({ memory }: Phone) => [...memory.secrets.keys()].filter((key) => key.includes('geofence'));

describe.each(platforms)('on %s', (platform) => {
  test('an arrival at a chosen supermarket cools the fridge, also with the app closed, until the sign-out', async () => {
    const { cloud, password, close } = await startCloud();
    onTestFinished(close);
    const control = async (path: string) => (await fetch(`${cloud}/control/${path}`)).json();
    const commands = () => expect.poll(() => control('commands'));
    const cooling = { command: { parameters: { tempSelZ1: '2' } }, answer: 'ACCEPTED' };
    const appliances: { macAddress: string; type: string }[] = await control(`appliances?email=${email}`);
    const card = `appliance-${appliances.find(({ type }) => type === 'REF')?.macAddress}`;

    const phone = openLocatedPhone(platform, { cloud });
    await phone.fill('EMAIL_FIELD', email);
    await phone.fill('PASSWORD_FIELD', password);
    await pressInTurn(phone, 'Sign in', card, 'walkthrough-skip', 'Cool ahead of your shopping', 'Agree and continue');
    // Android's map needs a key.
    if (platform === 'ios') {
      await pressInTurn(phone, 'Map');
      await expectPinsInPlace(phone);
      await phone.press('Done');
    }
    // By default only arrivals in the morning count.
    const today = new Date().toLocaleDateString('en', { weekday: 'long' });
    await pressInTurn(phone, 'Market Hall', 'Next', `${today}, Evening`, 'Next', 'Automatic', 'Save');
    await expect.poll(phone.regions).toMatchObject([{ latitude: 45.463, longitude: 9.182, radius: 100 }]);
    const [market] = phone.regions();
    phone.arriveAt(market);
    await commands().toMatchObject([cooling]);
    phone.close();

    const closed = openLocatedPhone(platform, { cloud, memory: phone.memory, isHeadless: true });
    closed.leaveFrom(market);
    if (platform === 'ios') {
      // The system has kept the arrival until the person was back at home.
      closed.here.latitude = 45.5;
      closed.arriveAt(market);
      await pause(1000);
    }
    expect(await control('commands')).toHaveLength(1);
    closed.here.latitude = 45.46;
    closed.arriveAt(market);
    await commands().toMatchObject([cooling, cooling]);
    closed.close();

    const later = openLocatedPhone(platform, { cloud, memory: phone.memory });
    later.regions().push(market!);
    await pressInTurn(later, 'user-profile-button', 'Sign out');
    await later.see('EMAIL_FIELD');
    expect([...later.regions(), ...keptPlaces(later)]).toEqual([]);
    expect([...phone.problems, ...closed.problems, ...later.problems]).toEqual([]);
  });
});
