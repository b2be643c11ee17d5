import { encodeQR } from 'qr';
import { Box } from '@/_shared/design-system/components/Box';
import { translate } from '@/app/core/translate';
import { Path, Svg } from '@/media/icons/Svg';

interface QrCodeProps {
  /** What the code says. */
  url: string;
  size: number;
  /** Of the box in whose middle it stands. */
  width: number;
  height: number;
}

/** Cameras need this much light around a code. */
const MARGIN = 4;

/** The dark modules, each row's neighbours in one stroke. */
function outlineOf(rows: readonly (readonly boolean[])[]): string {
  const strokes: string[] = [];
  rows.forEach((row, y) => {
    for (let x = 0; x < row.length; x += 1) {
      if (!row[x]) continue;
      const start = x;
      while (row[x + 1]) x += 1;
      strokes.push(`M${start} ${y}h${x + 1 - start}v1H${start}z`);
    }
  });
  return strokes.join('');
}

/** A QR code, black on white whatever the page's colours are, so that every camera reads it. */
export function QrCode({ url, size, width, height }: QrCodeProps) {
  const rows = encodeQR(url, 'raw', { ecc: 'medium', border: MARGIN });
  return (
    <Box width={width} height={height} alignItems="center" justifyContent="center" backgroundColor="#FFFFFF">
      <Svg
        width={size}
        height={size}
        viewBox={`0 0 ${rows.length} ${rows.length}`}
        accessibilityLabel={translate('MULTI_ACCOUNT.QRCODE')}
      >
        <Path fill="#000000" d={outlineOf(rows)} />
      </Svg>
    </Box>
  );
}
