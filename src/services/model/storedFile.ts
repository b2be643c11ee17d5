/** The folders of the cloud's storage. */
export const ServiceName = {
  VISION_WEBCAM: 'visionWebcam',
  PANTROVO_WEBCAM: 'pantrovoWebcam',
  RECEIPTS: 'receipts',
} as const;
export type ServiceName = (typeof ServiceName)[keyof typeof ServiceName];

type Named = { Key?: string; key?: string };
/** The response to an upload, in which the services don't agree on where the file's key is. */
export type UploadAnswer = Named & { payload?: Named };

export const keyOf = ({ payload, ...answer }: UploadAnswer) => {
  const { Key, key = Key } = payload ?? answer;
  return key;
};

export interface StoredFile {
  Key: string;
  /** Its bytes. */
  Body: { data: readonly number[] };
  ContentType: string;
  LastModified: string;
}
