import { inMakersWords, inOurWords } from '@/services/model/makerWords';
import type { Area } from '../http/httpServer';
import type { Request } from '../http/Request';

/** As the app translates them: also the words of a JSON text. */
const readQuery = (query: Request['query']) =>
  Object.fromEntries(
    Object.entries(query).map((entry) => entry.map((text) => inOurWords(`"${text}"`).slice(1, -1)) as [string, string]),
  );

/** Takes and answers requests in the words that the maker has for ours. */
export const wordedByMaker =
  (area: Area): Area =>
  async (request) => {
    const { query, body } = request;
    const isForm = body instanceof FormData;
    const reply = await area({
      ...request,
      query: readQuery(query),
      body: isForm ? body : JSON.parse(inOurWords(JSON.stringify(body))),
    });
    if (typeof reply?.body !== 'object' || Buffer.isBuffer(reply.body)) return reply;
    return { ...reply, body: inMakersWords(JSON.stringify(reply.body)), contentType: 'application/json' };
  };
