import type { Operations } from '@/services/model/endpoint';
import type { Person } from '../accounts/Person';
import type { Request } from '../http/Request';

/** One call of an operation, as its handler sees it. */
export interface Call<Body = any> extends Omit<Request, 'body'> {
  body: Body;
  /** Values of the ":names" in the path. */
  path: Record<string, string>;
  /** Who calls. Operations without a session have nobody. */
  person: Person;
}

type BodyOf<Row> = Row extends { request: (...args: any[]) => { body: infer Body } } ? Body : any;

/** What some operations of a client do here. The others keep and give back records. */
export type Handlers<Table> = {
  [Name in keyof Table]?: (
    call: Call<BodyOf<Table[Name]>>,
  ) => Operations<Table>[Name]['data'] | Promise<Operations<Table>[Name]['data']>;
};
