import type { IconData, Layer } from './IconData';

const MOTIF_GRID = '0 0 960 960';
const isMotif = ({ transform = '' }: Layer) => /^(translate\([^)]*\))?scale\(0\.0\d+\)$/.test(transform);
const isWhite = ({ paint }: Layer) => typeof paint === 'string' && /^(#fff|#ffffff|white)$/i.test(paint);

/**
 * Outlined shapes are reduced to their outline, and white areas become holes: otherwise the icon would be a solid blot.
 */
function inOneColor(layer: Layer): Layer {
  if (layer.linePaint) return { ...layer, paint: 'none', linePaint: 'currentColor' };
  return isWhite(layer) ? layer : { ...layer, paint: 'currentColor' };
}

/** An icon as rows and buttons show it: in one colour and filling a square, whatever its own size and colours. */
export function plainIcon({ width = 24, height = 24, viewBox, layers }: IconData): IconData {
  const [only, ...others] = layers;
  if (only && others.length === 0) {
    const layer = { ...only, paint: 'currentColor', linePaint: undefined };
    if (isMotif(only)) return { sizing: 'size', viewBox: MOTIF_GRID, layers: [{ ...layer, transform: undefined }] };
    if (!only.linePaint) return { sizing: 'size', viewBox: viewBox ?? `0 0 ${width} ${height}`, layers: [layer] };
  }
  return { sizing: 'size', viewBox: viewBox ?? `0 0 ${width} ${height}`, layers: layers.map(inOneColor) };
}
