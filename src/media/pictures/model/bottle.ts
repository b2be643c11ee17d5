const GLASS = 'M33 5h14v38c0 12 15 16 15 34v72c0 6-4 10-10 10H28c-6 0-10-4-10-10V77c0-18 15-22 15-34z';

/** A wine bottle, twice as high as it's wide. */
export const bottle = {
  viewBox: '0 0 80 160',
  /** The centre and size of the emblem on the label. */
  label: [40, 110, 34],
  paths: (color: string) => [
    { d: GLASS, fill: color },
    {
      d: 'M62 80v69c0 6-4 10-10 10h-8c6 0 10-4 10-10V74c0-12-4-18-8-24 4 7 16 12 16 30z',
      fill: '#000',
      fillOpacity: 0.12,
    },
    { d: 'M24 76c0-7 4-12 8-16v84h-8z', fill: '#FFF', fillOpacity: 0.3 },
    { d: 'M33 5h14v24H33z', fill: '#313131' },
    { d: 'M32 3h16a1 1 0 0 1 1 1v5a1 1 0 0 1-1 1H32a1 1 0 0 1-1-1V4a1 1 0 0 1 1-1z', fill: '#4A4A4A' },
    { d: 'M18 88h44v44H18z', fill: '#FBF7EF' },
    { d: 'M18 90h44M18 130h44', stroke: '#C9A24B', strokeWidth: 1 },
  ],
};
