import TcpSocket from 'react-native-tcp-socket';
import { answerIn, requestBytes } from './httpMessages';
import type { ApplianceLink, LinkAnswer } from './types';

/**
 * An appliance has a self-signed certificate. It's accepted on a separate socket to this one address only, so that the
 * app's other connections stay verified. It has no `interface`: Android's library ends the app if there's no such network.
 */
const APPLIANCE = { host: '192.168.0.1', port: 443, rejectUnauthorized: false } as const;

/** A firmware file is sent in chunks. Each completed one shows that the appliance still responds. */
const PIECE_BYTES = 16_384;

export const applianceLink: ApplianceLink = {
  request(request) {
    const bytes = requestBytes(APPLIANCE.host, request);
    const socket = TcpSocket.connectTLS(APPLIANCE);
    return new Promise<LinkAnswer>((resolve, reject) => {
      let received = '';
      const sendFrom = (start: number) => {
        if (start >= bytes.length || socket.destroyed) return;
        const end = start + PIECE_BYTES;
        socket.write(bytes.slice(start, end), undefined, (error) => (error ? reject(error) : sendFrom(end)));
      };
      const settle = (hasEnded: boolean) => {
        try {
          const answer = answerIn(received, hasEnded);
          if (answer) resolve(answer);
          else if (hasEnded) reject(new Error('The appliance has closed the connection'));
        } catch (error) {
          reject(error);
        }
      };
      socket.setEncoding('latin1');
      socket.setTimeout(request.timeoutMs, () => reject(new Error('The appliance does not answer')));
      socket.on('secureConnect', () => sendFrom(0));
      socket.on('data', (piece) => {
        received += String(piece);
        settle(false);
      });
      socket.on('close', () => settle(true));
      socket.on('error', reject);
    }).finally(() => socket.destroy());
  },
};
