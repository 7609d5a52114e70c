export interface PictureSource {
  uri: string;
  headers?: Record<string, string>;
}
