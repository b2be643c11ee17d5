const ODD = '0001101 0011001 0010011 0111101 0100011 0110001 0101111 0111011 0110111 0001011'.split(' ');
/** The first digit isn't drawn: it determines which of the next six are mirrored. */
const MIRRORED = '000000 001011 001101 001110 010011 011001 011100 010101 010110 011010'.split(' ');

const inverse = (digit: number) => [...ODD[digit]!].map((bar) => 1 - Number(bar));

/** A picture of a printed EAN-13 barcode. */
export function barcodePicture(code: string) {
  const [first = 0, ...digits] = [...code].map(Number);
  const left = digits
    .slice(0, 6)
    .map((digit, place) => (MIRRORED[first]![place] === '1' ? inverse(digit).toReversed().join('') : ODD[digit]));
  const right = digits.slice(6).flatMap(inverse);
  const bars = [...`101${left.join('')}01010${right.join('')}101`];
  const path = bars.map((bar, x) => (bar === '1' ? `M${x} 0h1v60h-1z` : '')).join('');
  return `<svg viewBox="-12 -40 119 140" shape-rendering="crispEdges"><path d="${path}"/></svg>`;
}
