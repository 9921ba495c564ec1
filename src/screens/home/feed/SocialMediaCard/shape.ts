/*
 * Describes the data that a social media card and its pictures may hold. SocialMediaImage derives
 * its props from socialMediaImage through Shaped, so a field renamed here changes that component's
 * props too.
 */
import { address, color, filledList, flag, needed, number, orElse, record, text } from '@/core/shape';

export const socialMediaImage = record({
  image: address,
  urlToOpen: address,
  color: record({ imageBackgroundColor: color }),
});

export const socialMediaCard = record({
  shouldShow: orElse(flag, true),
  title: text,
  description: text,
  images: needed(filledList(socialMediaImage)),
  color: record({ titleColor: color, descriptionColor: color, backgroundColor: color }),
  layout: record({ marginTop: number, marginBottom: number }),
});
