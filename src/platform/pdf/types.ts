import type { StyleProp, ViewStyle } from 'react-native';

export interface IPdfViewProps {
  uri: string;
  /** For a preview: the first page alone, as a picture. */
  isFirstPageOnly?: boolean;
  /** Keeps the file, for the next view of that address. */
  isCached?: boolean;
  style?: StyleProp<ViewStyle>;
  onLoadComplete?: () => void;
  /** Also for an empty address. */
  onError?: () => void;
}

export interface IDownloadedFile {
  /** With its ending. */
  name: string;
  /** The second line of Android's notification. */
  description: string;
}

/** "dismissed": the customer closed the iPhone's share sheet, and has no file. */
export type DownloadOutcome = 'saved' | 'dismissed';
