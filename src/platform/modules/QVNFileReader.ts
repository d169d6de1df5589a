export interface QVNFileReader {
  /** The text of a file, which the host looks for among its own when it is packaged with it. */
  readFile(name: string, isPackaged: boolean): Promise<{ output: string }>;
}
