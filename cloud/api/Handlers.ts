import type { Operations } from '@/services/model/endpoint';
import type { Person } from '../accounts/Person';
import type { Request } from '../http/Request';

/** The request of an operation, as its handler receives it. */
export interface Call<Body = any> extends Omit<Request, 'body'> {
  body: Body;
  /** Values of the ":names" in the path. */
  path: Record<string, string>;
  /** The signed-in person. Undefined for operations without a session. */
  person: Person;
}

type BodyOf<Row> = Row extends { request: (...args: any[]) => { body: infer Body } } ? Body : any;

/** Handlers for some operations of a client. All others store and return records. */
export type Handlers<Table> = {
  [Name in keyof Table]?: (
    call: Call<BodyOf<Table[Name]>>,
  ) => Operations<Table>[Name]['data'] | Promise<Operations<Table>[Name]['data']>;
};
