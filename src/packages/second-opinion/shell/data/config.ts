import { useQuery } from '@tanstack/react-query';

import { address, filledText, flag, list, needed, orElse, record, type Shaped, table, text } from '@/core/shape';

import { soCta } from '../soCta';
import { choice, formField } from './formShapes';
import { getSO, required } from './soClient';

const questionFilter = record({ label: needed(filledText), name: needed(filledText), options: list(choice) });
export type IQuestionFilter = Shaped<typeof questionFilter>;

const homeTab = record({ key: needed(filledText), title: orElse(text, '') });
export type IHomeTab = Shaped<typeof homeTab>;

const banner = { bannerAnimation: address, bannerImage: address };

export const dynamicConfig = record({
  showHeader: flag,
  /** What the link to a shared question begins with. */
  parentAppBaseLink: filledText,
  categoryImages: table(address),
  filters: list(questionFilter),
  forms: record({
    ask: record({
      fields: orElse(list(formField), []),
      algoliaId: filledText,
      algoliaKey: filledText,
      algoliaIndex: filledText,
    }),
  }),
  credentials: record({
    algoliaAppId: filledText,
    algoliaApiKey: filledText,
    algoliaIndexName: filledText,
    COMETCHAT_APP_ID: filledText,
    PUSH_NOTIFICATION_PROVIDER: filledText,
  }),
  screenConfigs: record({
    homeTabs: list(homeTab),
    searchScreen: record({ placeholderText: filledText }),
    searchOnQuestionFeed: record({ enabled: flag, placeholderText: filledText }),
    choosePatient: record({ cta: soCta }),
    consultation: record({
      onlyCC: flag,
      showPrescriptionCta: flag,
      showConsultMenu: flag,
      doctorIsReadingYourCase: filledText,
      waitingForDoctorToAccept: filledText,
    }),
    doctorRejected: record({ title: filledText, subtitle: filledText, ctaText: filledText, cta: soCta }),
    notifyMeScreen: record({ ...banner, title: text, subtitle: text, ctaText: text, ctaAction: soCta }),
  }),
  profile: record(banner),
  assets: record({
    animations: record({
      bookConsultation: address,
      doctorReadingYourCase: address,
      popular: address,
      sessionCompleteTick: address,
      waitingForDoctorToAcceptBooking: address,
      waitingForDoctorsPrescription: address,
    }),
    images: record({ backBlack: address, emptyState: address, lock: address, popular: address, thumbsUp: address }),
  }),
  choosePatient: record({ selectPatientContainerTitle: filledText, patientIcons: table(address) }),
  endConsultationModal: record({
    titleText: filledText,
    subtitleText: filledText,
    cancelText: filledText,
    endSessionText: filledText,
  }),
  endConsultationSuggestions: list(filledText),
  endSessionError: filledText,
  knowledgeList: list(filledText),
  patientRejectedMessage: text,
});
export type DynamicConfig = Shaped<typeof dynamicConfig>;

export const fetchConfig = async (): Promise<DynamicConfig> => required(dynamicConfig((await getSO('so/config')).data));

export function useFetchConfig(skip: boolean) {
  const { data, isError, refetch } = useQuery({
    queryKey: ['so', 'config'],
    queryFn: fetchConfig,
    enabled: !skip,
    gcTime: 0,
  });
  return [{ data, isError }, { refetch }] as const;
}
