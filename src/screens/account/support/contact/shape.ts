import { address, filledText, list, needed, openRecord, orElse, record, type Shaped, text } from '@/core/shape';

const contact = record({
  /** "WHATSAPP", "EMAIL", "address" or any other name of a channel. */
  id: needed(filledText),
  title: text,
  /** Stands above the title. */
  subtitle: text,
  description: text,
  image: address,
  /** URI-encoded. */
  link: filledText,
});
export type IContactData = Shaped<typeof contact>;

const social = record({ link: needed(filledText), image: needed(address) });
export type ISocialData = Shaped<typeof social>;

const whatsApp = record({ title: text, image: address, link: filledText });
export type IWhatsAppData = Shaped<typeof whatsApp>;

export const contactSupport = record({ contact: list(contact), social: list(social), whatsapp: whatsApp });

export const contactUsPage = record({
  contactUs: record({ sectionText: record({ title: text, subtext: text }), categories: list(filledText) }),
  contactSupport,
});

/** `type` is a route name; all fields are that screen's parameters. */
const cardAction = openRecord({ type: filledText, scheduleToken: text });
export type ICardAction = Shaped<typeof cardAction>;

const sectionCard = record({
  title: text,
  /** This and the description may hold simple markup. */
  subTitle: text,
  description: text,
  ctaText: text,
  /** Never opened: without one the card has no button. */
  ctaLink: text,
  action: cardAction,
});
export type ISectionCard = Shaped<typeof sectionCard>;

const section = record({ title: text, cards: orElse(list(sectionCard), []), emptyState: sectionCard });
export type ISection = Shaped<typeof section>;

export const customerSections = record({ sections: list(section), emptyState: sectionCard });
export type ICustomerSections = Shaped<typeof customerSections>;
