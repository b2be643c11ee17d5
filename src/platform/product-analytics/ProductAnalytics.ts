import { storage } from '../storage/storage';

type Properties = Readonly<Record<string, unknown>>;
type Change = '$set' | '$unset' | '$append' | '$add';

const STORED_ID = '@kuv/analyticsId';
const BATCH_MS = 5000;

/**
 * The client of the product-analytics service. Events are sent in batches; what can't be sent is dropped, since no
 * feature depends on it. Without a token nothing is sent.
 */
export class ProductAnalytics {
  private readonly token: string;
  private readonly address: string;
  private distinctId?: string;
  private waiting: { path: string; record: object }[] = [];
  private timer?: ReturnType<typeof setTimeout>;

  constructor(token: string, { address }: { address: string }) {
    this.token = token;
    this.address = address;
  }

  track(event: string, properties: Properties = {}) {
    const { token } = this;
    this.add('track', (id) => ({ event, properties: { ...properties, token, distinct_id: id, time: Date.now() } }));
  }

  /** A random id of this installation, until a person is signed in. */
  async getDistinctId(): Promise<string> {
    this.distinctId ??= (await storage.getItem(STORED_ID)) ?? undefined;
    if (!this.distinctId) this.identify(`$device:${Math.random().toString(36).slice(2)}${Date.now().toString(36)}`);
    return this.distinctId!;
  }

  identify(id: string) {
    this.distinctId = id;
    void storage.setItem(STORED_ID, id).catch(() => {});
  }

  getPeople() {
    const change = (kind: Change, value: unknown) =>
      this.add('engage', (id) => ({ $token: this.token, $distinct_id: id, [kind]: value }));
    return {
      set: (name: string, value: unknown) => change('$set', { [name]: value }),
      unset: (name: string) => change('$unset', [name]),
      append: (name: string, value: unknown) => change('$append', { [name]: value }),
      increment: (name: string, amount: number) => change('$add', { [name]: amount }),
    };
  }

  reset() {
    this.distinctId = undefined;
    void storage.removeItem(STORED_ID).catch(() => {});
  }

  /** Sends the queued events at once, for example before the phone loses its connection. */
  async flush() {
    clearTimeout(this.timer);
    this.timer = undefined;
    const sent = this.waiting;
    this.waiting = [];
    for (const path of new Set(sent.map((entry) => entry.path))) {
      const records = sent.filter((entry) => entry.path === path).map(({ record }) => record);
      await fetch(`${this.address}/${path}`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify(records),
      }).catch(() => {});
    }
  }

  private add(path: string, recordOf: (distinctId: string) => object) {
    if (!this.token || !this.address) return;
    void this.getDistinctId().then((id) => {
      this.waiting.push({ path, record: recordOf(id) });
      this.timer ??= setTimeout(() => void this.flush(), BATCH_MS);
    });
  }
}
