import { createContext, type Ref, use } from 'react';

import type { IUploadImages } from '@/shared/assessment/useUploadImages';

import type { HeightConfig } from './heightConfig';
import type { IHeightWheels, ISelectedHeight } from './HeightPicker';

/** What the steps of a chat need of its screen. */
export interface IChatBoxContext {
  /** Colours the answers and the controls. */
  actualCategory?: string;
  imageUploadComponentState?: IUploadImages['state'];
  imageUploadComponentActions?: IUploadImages['actions'];
  heightConfig?: HeightConfig;
  heightWheelsRef?: Ref<IHeightWheels>;
  selectedHeightData?: ISelectedHeight;
  setSelectedHeightData?: (update: (previous: ISelectedHeight) => ISelectedHeight) => void;
  selectedDateData?: Date;
  setSelectedDateData?: (date: Date) => void;
  onCommsDaBottomSheetOpen?: () => void;
  onCommsDaLanguageChanged?: (properties: { language: string }) => void;
  onEventSwitch?: (action: string, actionData: Record<string, unknown>) => unknown;
  /** A slot has been sent, which can't be taken back. */
  isScheduledQuestionAnswered?: boolean;
}

export const ChatBoxContext = createContext<IChatBoxContext>({});
export const useChatBoxContext = (): IChatBoxContext => use(ChatBoxContext);
