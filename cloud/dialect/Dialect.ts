import { isRecord } from '@/services/model/shape';
import type { Area, Reply } from '../http/httpServer';
import { Refusal } from '../http/Refusal';
import type { Request } from '../http/Request';
import { asPromised } from './asPromised';
import { Numbers, withMore } from './Numbers';
import { lackOf, operationsOf, pathsIn, type AppRow, type Operation } from './Operation';
import { statedModules } from './statedRequests';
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

/** What's promised as a whole also has those of its members that are empty. */
const wholeWithMore = (body: unknown) =>
  isRecord(body)
    ? Object.fromEntries(Object.entries(body).map(([name, value]) => [name, withMore(value)]))
    : withMore(body);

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
    const isRead = request.method === 'GET';
    const promised = asPromised(shaped, isRead && answer.length === 0 ? ['?'] : answer);
    if (promised === undefined) return { ...reply, body: isRead ? {} : '' };
    if (isRecord(promised) && isRecord(promised.modules))
      return { ...reply, body: { modules: this.modules(promised.modules) } };
    const shown = numbered.has(name) ? this.numbers.write(promised, kindOf(`/${request.address}`)) : promised;
    const body = answer.includes('*') ? wholeWithMore(shown) : withMore(shown);
    const isFramed = isRecord(promised) && 'payload' in promised;
    return { ...reply, body: isFramed ? { payload: null, ...(body as object), authInfo: {}, requestId: '0' } : body };
  }

  private modules(modules: Record<string, unknown>) {
    return Object.fromEntries(
      Object.entries(modules).map(([name, module]) => {
        if (!isRecord(module) || !module.payload) return [name, module];
        const shaped = moduleTraits[name] ? moduleTraits[name](module.payload) : module.payload;
        const promised = asPromised(shaped, pathsIn(statedModules[name] ?? '*')) ?? {};
        return [name, { ...module, payload: withMore(numbered.has(name) ? this.numbers.write(promised) : promised) }];
      }),
    );
  }
}
