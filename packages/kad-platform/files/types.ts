interface DownloadSource {
  uri: string;
  headers?: Record<string, string>;
  /** Milliseconds; no limit unless given. */
  timeout?: number;
}

export interface Download {
  uri: string;
  status: number;
  headers: Record<string, string>;
}

export interface Files {
  /** Takes what a picker has handed over into a folder of its own, so that files of one name never meet. */
  keep(uri: string, name: string): Promise<string>;
  /** Succeeds also when there is no such file. */
  remove(uri: string): Promise<void>;
  readBase64(uri: string): Promise<string>;
  /** Into a named folder of the cache. One that fails or runs out of time leaves no file. */
  download(source: DownloadSource, folder: string, name: string): Promise<Download>;
  /** Deletes the files of a cache folder that are older than the given milliseconds. */
  removeOlderThan(age: number, folder: string): Promise<void>;
}
