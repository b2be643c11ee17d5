/** The folders of the cloud's storage. */
export const ServiceName = {
  VISION_WEBCAM: 'visionWebcam',
  PANTROVO_WEBCAM: 'pantrovoWebcam',
  RECEIPTS: 'receipts',
} as const;
export type ServiceName = (typeof ServiceName)[keyof typeof ServiceName];

export interface StoredFile {
  Key: string;
  /** Its bytes. */
  Body: { data: readonly number[] };
  ContentType: string;
  LastModified: string;
}
