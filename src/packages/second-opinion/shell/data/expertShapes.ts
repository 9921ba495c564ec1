import {
  address,
  anyRecord,
  anything,
  converted,
  either,
  filledText,
  flag,
  identifier,
  list,
  needed,
  number,
  oneOf,
  orElse,
  record,
  type Shape,
  type Shaped,
  text,
  viewStyle,
} from '@/core/shape';
import { hybridLayout } from '@/lumo/src/components/common/HybridLayout';

import { mediaItem, soCta } from '../soCta';

export const doctorItem = record({
  id: needed(identifier),
  avatar: address,
  displayName: text,
  title: text,
  qualifications: list(filledText),
  status: oneOf(['ACTIVE', 'AWAY', 'BUSY']),
  /** HTML. */
  tariff: filledText,
  stats: list(record({ icon: text, label: text, value: text, labelBold: text })),
  caption: filledText,
  footerCta: list(soCta),
  cardClickPath: soCta,
});
export type DoctorItem = Shaped<typeof doctorItem>;

const ofType = <const Type extends string>(type: Type) => needed(oneOf([type]));

/** An entry with a type is never an expert, also when the app doesn't know that type. */
const expertEntry: Shape<DoctorItem> = converted(anyRecord, (entry) => (entry.type ? undefined : doctorItem(entry)));

const expertListEntry = either(
  record({ type: ofType('banner'), banner: orElse(mediaItem, {}) }),
  record({ type: ofType('carousel'), carousel: list(mediaItem) }),
  record({ type: ofType('grid'), grid: list(mediaItem) }),
  record({ type: ofType('heading'), heading: record({ label: filledText }) }),
  record({ type: ofType('hybridLayout'), hybridLayout: needed(hybridLayout) }),
  record({ type: ofType('htmlText'), htmlTextData: record({ text: filledText, style: viewStyle }) }),
  expertEntry,
);
export type ExpertListEntry = Shaped<typeof expertListEntry>;

export const expertsPage = record({
  doctors: orElse(list(expertListEntry), []),
  categoryData: record({ header: text }),
});

const section = <T>(value: Shape<T>) => record({ label: text, value });

export const doctorProfile = record({
  ...doctorItem.fields,
  // These four only travel on to an event.
  status: anything,
  tariffAmount: anything,
  role: anything,
  notifyMeEnabled: anything,
  stars: text,
  bannerCta: soCta,
  tabs: list(record({ key: needed(filledText), label: text, selected: flag })),
  aboutDetails: section(text),
  /** Separated by commas. */
  specialitiesDetails: section(text),
  languagesDetails: section(list(filledText)),
  reviewDetails: section(list(record({ rating: number, name: text, body: text }))),
  awardsDetails: section(list(record({ title: text, subtitle: text }))),
  footerAnimationCta: soCta,
});
export type DoctorProfile = Shaped<typeof doctorProfile>;

export const expertAnswer = record({ transformedDoctor: needed(doctorProfile) });
