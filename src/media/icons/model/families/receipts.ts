/*
 * Builds the receipts icon table without family defaults, so the rows, or the helpers they use,
 * state size, view box and paint themselves. ReceiptSvg paints the pale slip first and the blue
 * one over it, shifted 10 units left and down, with the text lines last.
 */
import { colors } from '../../../../_shared/design-system/model/legacyColors.ts';
import { area, iconFamily, lines } from '../iconRows.ts';
import { ring } from '../shapes.ts';

const tool = { size: 40, viewBox: true, paint: { from: 'fill', or: colors.mineShaft } } as const;

/**
 * The disc's radius is half of the size, 27 of 54, so it touches the edges, and the white motif of
 * 28 lies on top of it.
 */
const badge = (colour: string, motif: string) => ({
  size: 54,
  viewBox: true as const,
  layers: [area(colour, ring(27, 27, 27)), { motif, place: 28, paint: colors.solidWhite }],
});

/** A slip of paper, torn off at its upper edge. */
const slip = (x: number, y: number) => `M${x} ${y}l5 4 5-4 5 4 5-4 5 4 5-4 5 4 5-4v50h-40z`;

/** The receipts wallet. */
export const receipts = iconFamily(
  {},
  {
    ReceiptSvg: {
      size: [58, 70],
      viewBox: true,
      layers: [
        area('#C3DEEA', slip(14, 4)),
        area(colors.veniceBlu, slip(4, 14)),
        { ...lines(colors.solidWhite, 'M12 30h24M12 38h24M12 46h14'), lineWidth: 3 },
      ],
    },
    AddApplianceCircle: { motif: 'add', size: 64, viewBox: true, place: 32, paint: colors.veniceBlu },
    BrightnessSvg: { ...tool, motif: 'light_mode' },
    ContrastSvg: { ...tool, motif: 'contrast' },
    CropSvg: { ...tool, motif: 'crop' },
    DeleteSvg: { ...tool, motif: 'delete' },
    CameraAndroidIcon: badge('#0A648B', 'photo_camera'),
    DocumentAndroidIcon: badge('#B4532A', 'description'),
    GalleryAndroidIcon: badge('#3E7D4F', 'image'),
  },
);
