import { expect } from 'vitest';

/** Sends a request to the local cloud's `/control`: GET, or POST if there is a body. Fails unless the cloud accepts it. */
export type Control = <Answer = any>(path: string, body?: object) => Promise<Answer>;

export const controlOf =
  ({ url }: { url: string }): Control =>
  async (path, body) => {
    const answer = await fetch(`${url}/control/${path}`, body && { method: 'POST', body: JSON.stringify(body) });
    expect(answer.ok, path).toBe(true);
    return answer.json();
  };

/** Ends what `control('faults', …)` has begun. */
export const endFaults = (cloud: string) => fetch(`${cloud}/control/faults`, { method: 'DELETE' });
