/*
 * Shows the pieces of the chat-style assessment as gallery samples. A single options component is
 * rendered once for each look in a list, so adding a look there adds a sample. The message bubbles
 * and the prescription card are shown with fixed data.
 */
import { useState } from 'react';

import { iconUrl, imageUrl } from '@/config/origins';
import { noop } from '@/lumo/src/utils';
import { CheckPrescriptionOption } from '@/screens/assessment/chat-view/CheckPrescriptionOption';
import { OptionsList } from '@/screens/assessment/chat-view/options/OptionsList';
import { ChatFlow, MessageItem } from '@/shared/assessment/ChatFlow';
import type { IAnswerRecord } from '@/stores/form-questions';

import type { IChapter } from '../../types';

/**
 * Option numbers start at 1 because the array index is raised by one: 'Hair fall' is 1 and 'None
 * of the above' is 3.
 */
const OPTIONS = ['Hair fall', 'Thinning at the crown', 'None of the above'].map((text, place) => ({
  option: place + 1,
  text,
  icon: iconUrl('prescription'),
}));
/**
 * The final empty entry stands for no look; being falsy, it makes the sample title below read
 * 'OptionsList, without a look'.
 */
const LOOKS = ['ROUNDED', 'RECTANGULAR', 'LIST', 'CATEGORY_SELECTION', 'TIMELINE_RECTANGULAR', ''];

/**
 * Starts with the first option already chosen, so the selected style is visible at once. Several
 * answers are allowed for 'LIST' alone.
 */
function Options({ uiType }: { uiType: string }) {
  const [values, setValues] = useState<readonly IAnswerRecord[]>(OPTIONS.slice(0, 1));
  return (
    <OptionsList
      uiType={uiType}
      options={OPTIONS}
      values={values}
      multiSelect={uiType === 'LIST'}
      onValueChange={setValues}
    />
  );
}

/**
 * The greeting goes in with its ++name++ marker unreplaced, and the name is passed separately as
 * userName. Rendering delay is switched off for this sample.
 */
function Bubbles() {
  const messages = ['Hi <b>++name++</b>.', 'What worries you?'].map((text) => ({
    text,
    avatarIcon: imageUrl('doctor'),
  }));
  return (
    <>
      <ChatFlow state={{ messages, userName: 'Asha', shouldDelayRendering: false }} />
      <MessageItem state={{ text: 'Hair fall', category: 'hair', isAnsweredQuestion: true, isReset: true }} />
    </>
  );
}

function Prescription() {
  const details = {
    image: imageUrl('doctor'),
    prescriptionText: 'A <b>prescription</b> by',
    doctorName: 'Dr. Ananya Rao',
    doctorCredentials: 'MBBS, MD',
    doctorSubText: '12 years of experience',
    diagnosisText: 'Diagnosis',
    diagnosis: 'Early thinning',
  };
  return (
    <CheckPrescriptionOption state={{ details, cta: { text: 'View Treatment' } }} actions={{ onCTAClick: noop }} />
  );
}

export const chats: IChapter = {
  title: 'Chat forms',
  samples: [
    { title: 'ChatFlow and an answer', Component: Bubbles },
    ...LOOKS.map((uiType) => ({
      title: `OptionsList, ${uiType || 'without a look'}`,
      // Each arrow is created once, when the module loads, so its identity is stable between
      // renders. Creating it during render would make React see a new component type, remount it
      // and lose the selection.
      Component: () => <Options uiType={uiType} />,
    })),
    { title: 'CheckPrescriptionOption', Component: Prescription },
  ],
};
