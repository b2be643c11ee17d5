/*
 * Draws a sample receipt as an SVG string: a table, a slightly tilted strip of paper, the items,
 * their total and a bar code. Vertical positions below the items depend on their number, so the
 * strip grows with the list.
 */
import type { ReceiptSample } from './receiptSamples';

/** The torn edge. */
const TEETH = 'l13 12 13-12'.repeat(20);

/**
 * Cents become euros with two decimals: 3990 gives '39.90'.
 */
export const euros = (cents: number) => (cents / 100).toFixed(2);
/**
 * A bare ampersand is invalid in SVG, so 'Berger & Sohn' couldn't be drawn without this.
 */
const plain = (text: string) => text.replaceAll('&', '&amp;');

export const totalOf = ({ items }: ReceiptSample) => items.reduce((total, [, cents]) => total + cents, 0);

/** A strip of paper on a table, as a phone would photograph it. */
export function receiptDrawing(receipt: ReceiptSample): string {
  const { shop, items } = receipt;
  const row = (y: number, left: string, right: string, weight = 'normal') =>
    `<text x="120" y="${y}" font-weight="${weight}">${plain(left)}</text>
     <text x="600" y="${y}" font-weight="${weight}" text-anchor="end">${right}</text>`;
  // The height of the dashed line below the items. Three items have their rows at 364, 412 and
  // 460, and the line is at 524.
  const end = 380 + items.length * 48;
  // Twenty teeth of 26 units span the 520 from x = 100 to 620, so the right edge depends on their
  // number.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 720 960" width="540" height="720" font-family="monospace" font-size="25" fill="#2B2B2B">
    <rect width="720" height="960" fill="#B98F63"/>
    ${[90, 260, 420, 600, 790].map((y) => `<path d="M0 ${y}q180 14 360 0t360 0" fill="none" stroke="#A67C50" stroke-width="5"/>`).join('')}
    <g transform="rotate(-1.5 360 480)">
      <path d="M100 ${end + 250}V70${TEETH}V${end + 250}z" fill="#FCFBF7"/>
      <text x="360" y="200" font-size="36" font-weight="bold" text-anchor="middle">${plain(shop)}</text>
      <text x="360" y="250" text-anchor="middle">Thank you for your visit</text>
      <path d="M120 312h480M120 ${end}h480" stroke="#2B2B2B" stroke-width="2" stroke-dasharray="8 6"/>
      ${items.map(([name, cents], index) => row(364 + index * 48, name, euros(cents))).join('')}
      ${row(end + 52, 'TOTAL EUR', euros(totalOf(receipt)), 'bold')}
      ${row(end + 96, 'Paid by card', euros(totalOf(receipt)))}
      ${Array.from({ length: 60 }, (_, index) => `<rect x="${150 + index * 7}" y="${end + 140}" width="${1 + ((index * 7) % 5)}" height="70"/>`).join('')}
    </g>
  </svg>`;
}
