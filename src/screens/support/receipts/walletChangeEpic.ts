import { of, type Observable } from 'rxjs';
import { requestEpic, type RequestRow } from '@/app/frame/requestEpic';
import { demoSlice } from '@/appliances/state/demoSlice';
import type { Answer } from '@/services/model/endpoint';
import type { Receipt } from '@/services/model/records/Receipt';
import { receiptsSlice } from './state/receiptsSlice';

const { actions, selectors } = receiptsSlice;
const { getIsDemoMode } = demoSlice.selectors;

const reload = () => [actions.getReceiptsInWallet(), actions.getReceiptCategories()];

const keptInStore = (receipts: readonly Receipt[]) => [
  actions.storeReceiptsInWallet(receipts),
  actions.addReceiptCategories([...new Set(receipts.map(({ category }) => category))]),
];

interface WalletChange<Payload> extends Pick<RequestRow<Payload, unknown>, 'on' | 'onFailure'> {
  call: (payload: Payload) => Observable<Answer<unknown>>;
  /** Applies the change to the receipts in the store; used in the demo instead of a request. */
  inDemo: (payload: Payload, receipts: readonly Receipt[]) => readonly Receipt[];
  /** Further data to reload besides the whole wallet. */
  reloads?: (payload: Payload) => ReturnType<typeof reload>;
}

/** A request that changes the wallet. They are queued, so that none is cancelled by the next. */
export const walletChange = <Payload>(name: string, { call, inDemo, reloads, ...row }: WalletChange<Payload>) =>
  requestEpic<Payload, unknown>(name, {
    ...row,
    order: 'inTurn',
    call: (payload, state) => (getIsDemoMode(state) ? of({ status: 200, data: undefined }) : call(payload)),
    store: (_, payload, state) => [
      ...(getIsDemoMode(state) ? keptInStore(inDemo(payload, selectors.getAllReceiptWallet(state) ?? [])) : reload()),
      ...(reloads?.(payload) ?? []),
    ],
    rereads: reload,
  });
