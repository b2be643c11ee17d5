import { requestEpic, type RequestRow } from '@/app/frame/requestEpic';

/** A request for the configuration. Unless its row has a text of its own, a failure is logged under its name. */
export const configEpic = <Payload, Data>(name: string, row: RequestRow<Payload, Data>) =>
  requestEpic(name, { failureText: `error in ${name}`, ...row });
