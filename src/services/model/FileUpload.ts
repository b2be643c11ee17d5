interface LocalFile {
  /** The path on the device. */
  path: string;
  /** The name of the form field for the file. */
  fieldName: string;
  mimeType: string;
  /** Further form fields. `fileName` is also used as the file's name. */
  fields?: Record<string, string | undefined>;
  /** Called with the number of uploaded bytes and the total. */
  onProgress?: (bytes: number, total?: number) => void;
}

/** A file of the device as the body of a request, sent as multipart form data. */
export class FileUpload {
  readonly file: LocalFile;

  constructor(file: LocalFile) {
    this.file = file;
  }
}
