/*
 * Simulates cooking probes as nearby Bluetooth peripherals that control requests can list, add and
 * change. The `probes` array keeps the same objects that are handed to `nearby`, so a change made
 * through a request acts on the live peripheral.
 */
import type { Feature } from '../Feature';
import { Refusal } from '../http/Refusal';
import { ProbePeripheral, type ProbeCondition } from '../nearby/ProbePeripheral';

const FIRST_ADDRESS = 0x02_4b_55_56_7c_01;

const summaryOf = ({ address, condition }: ProbePeripheral) => ({ address, ...condition });

/** There is one cooking probe at the start. The control requests add others, warm them and simulate faults. */
export const feature: Feature = ({ nearby }) => {
  const probes: ProbePeripheral[] = [];
  const isLinked = (id: string) => [...nearby.phones.all].some(({ ble }) => ble.summary.links.includes(id));

  function place({ address, ...condition }: Partial<ProbeCondition> & { address?: string }) {
    // Counts up from the first address by the number of probes. Hexadecimal text loses the leading
    // zero, so it's padded to 12 digits before hyphens go between the pairs: the first probe gets
    // 02-4b-55-56-7c-01, the second ends in 02.
    const next = (FIRST_ADDRESS + probes.length).toString(16).padStart(12, '0').replace(/..\B/g, '$&-');
    const probe = new ProbePeripheral(address ?? next, isLinked);
    probe.change(condition);
    probes.push(probe);
    nearby.peripherals.add(probe);
    return summaryOf(probe);
  }
  place({});

  return {
    controls: {
      'GET probes': () => probes.map(summaryOf),
      'POST probes': ({ body }) => place(body),
      'POST probes/:address': ({ body }, { address }) => {
        const probe = probes.find((known) => known.address === address);
        if (!probe) throw new Refusal(404, { error: `No probe ${address}` });
        probe.change(body);
        return summaryOf(probe);
      },
    },
  };
};
