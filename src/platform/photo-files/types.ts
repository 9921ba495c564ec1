export interface ILocalFile {
  uri: string;
  name: string;
  /** "image/jpeg" */
  type: string;
}
