const types: Readonly<Record<string, string | undefined>> = {
  html: 'text/html',
  js: 'application/javascript',
  json: 'application/json',
  css: 'text/css',
  png: 'image/png',
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  gif: 'image/gif',
  svg: 'image/svg+xml',
  mp4: 'video/mp4',
  pdf: 'application/pdf',
  txt: 'text/plain',
  xls: 'application/vnd.ms-excel',
  xlsx: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
};

/** Of a file with this ending, if it's one that the app knows. */
export const mimeTypeOf = (extension: string) => types[extension.toLowerCase()];

/** What stands after the last dot of a name. */
export const extensionOf = (name: string) => /\.([^./]*)$/.exec(name)?.[1] ?? '';
