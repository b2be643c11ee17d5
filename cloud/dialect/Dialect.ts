import type { Area, Reply } from '../http/httpServer';
import { Refusal } from '../http/Refusal';
import type { Request } from '../http/Request';
import { Numbers, withMore } from './Numbers';
import { lackOf, operationsOf, type AppRow, type Operation } from './Operation';
import { answerTraits, moduleTraits, numbered } from './traits';

/** Records with an id of the same kind can be named in each other's paths. */
const kinds: [kind: string, address: RegExp][] = [
  ['place', /\/smart-inventory\/positions/],
  ['storage list', /\/smart-inventory\/[^/]+\/list/],
  ['food list', /\/label-inventory\/refrigerator\//],
];
const kindOf = (address: string) => kinds.find(([, pattern]) => pattern.test(address))?.[0] ?? '';
/** The entries of every kind of shopping list are changed here. */
const ENTRY = /\/refrigerator\/[^/]+\/\d+/;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isJson = ({ headers, body }: Request) =>
  body instanceof FormData ||
  (isRecord(body) && Object.keys(body).length === 0) ||
  /^application\/json\b/.test(headers['content-type'] ?? '');

/**
 * Another maker's way of speaking: the services keep what their maker has stated, and nothing else that the app might
 * have got used to. They refuse requests that nobody has stated, number their records, leave out what was never
 * promised, and add what nobody has asked for.
 */
export class Dialect {
  isOn: boolean;
  /** The requests that were refused, and why. */
  readonly refused: string[] = [];
  private readonly numbers = new Numbers();
  private operations: readonly Operation[] = [];

  constructor(isOn: boolean) {
    this.isOn = isOn;
  }

  /** Takes the app's assumptions from its own rows, where the maker has stated nothing. */
  learn(rows: readonly AppRow[]) {
    this.operations = operationsOf(rows);
  }

  around =
    (area: Area): Area =>
    async (request) => {
      if (!this.isOn) return area(request);
      const operation = this.find(request);
      const reply = await area(this.read(request));
      return reply && (reply.status ?? 200) < 300 ? this.write(reply, operation, request) : reply;
    };

  private refuse(status: number, { method, address }: Request, reason: string): never {
    this.refused.push(`${method} ${address}: ${reason}`);
    console.error(`[cloud] refused: ${method} ${address}: ${reason}`);
    throw new Refusal(status, { message: reason });
  }

  /** The operation that the request is for. Several may share a path; then the one that it's complete for. */
  private find(request: Request): Operation {
    const fitting = this.operations.filter(
      ({ method, pattern }) => method === request.method && pattern.read(request.address),
    );
    const fewest = Math.min(...fitting.map(({ pattern }) => pattern.names));
    const meant = fitting.filter(({ pattern }) => pattern.names === fewest);
    if (!meant[0]) return this.refuse(404, request, 'nobody has stated this request');
    if (!isJson(request)) return this.refuse(415, request, `the content type is ${request.headers['content-type']}`);
    return (
      meant.find((operation) => !lackOf(operation, request)) ?? this.refuse(400, request, lackOf(meant[0], request)!)
    );
  }

  private read(request: Request): Request {
    const { numbers } = this;
    const kind = ENTRY.test(request.address) ? '' : kindOf(`/${request.address}`);
    const segments = request.address.split('/').map((segment) => {
      const named = numbers.kindOf(segment);
      if (named && kind && named !== kind) this.refuse(404, request, `${segment} is a ${named}`);
      return numbers.read(segment);
    });
    const body = request.body instanceof FormData ? request.body : numbers.readBody(request.body);
    const query = Object.fromEntries(
      Object.entries(request.query).map(([name, value]) => [name, String(numbers.read(value))]),
    );
    return { ...request, address: segments.join('/'), query, body };
  }

  private write(reply: Reply, { name, answer }: Operation, request: Request): Reply {
    const shaped = answerTraits[name] ? answerTraits[name](reply.body, request.body) : reply.body;
    if (shaped === undefined) return { ...reply, body: '' };
    if (request.method !== 'GET' && !answer.includes('*')) {
      const promised = Object.entries(isRecord(shaped) ? shaped : {}).filter(([member]) => answer.includes(member));
      if (promised.length === 0) return { ...reply, body: '' };
    }
    const body = withMore(numbered.has(name) ? this.numbers.write(shaped, kindOf(`/${request.address}`)) : shaped);
    if (!isRecord(body)) return { ...reply, body };
    if (isRecord(body.modules)) return { ...reply, body: { ...body, modules: this.modules(body.modules) } };
    return { ...reply, body: 'payload' in body ? { ...body, authInfo: {}, requestId: '0' } : body };
  }

  private modules(modules: Record<string, unknown>) {
    return Object.fromEntries(
      Object.entries(modules).map(([name, module]) => {
        if (!isRecord(module) || !module.payload) return [name, module];
        const shaped = moduleTraits[name] ? moduleTraits[name](module.payload) : module.payload;
        return [name, { ...module, payload: numbered.has(name) ? this.numbers.write(shaped) : shaped }];
      }),
    );
  }
}
