export interface SharedFile {
  url: string;
  fileName: string;
  mimeType: string;
}
