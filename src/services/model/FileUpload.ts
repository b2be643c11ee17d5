interface LocalFile {
  /** Where it lies on the device. */
  path: string;
  /** The field of the form that carries it. */
  fieldName: string;
  mimeType: string;
  /** What goes with it. The member `fileName` also names the file. */
  fields?: Record<string, string | undefined>;
  /** Hears how many bytes have gone out, and of how many. */
  onProgress?: (bytes: number, total?: number) => void;
}

/** A file of the device as the body of a request. It travels in a form. */
export class FileUpload {
  readonly file: LocalFile;

  constructor(file: LocalFile) {
    this.file = file;
  }
}
