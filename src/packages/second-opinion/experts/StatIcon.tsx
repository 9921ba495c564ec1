import {
  AwardsIcon,
  BoyIcon,
  type IIconProps,
  MessageCheckSquareIcon,
  StarIcon,
  ThumbsUpIcon,
} from '@/lumo/src/components/core/icons';

const ICONS: Readonly<Record<string, typeof StarIcon>> = {
  answers: MessageCheckSquareIcon,
  experience: AwardsIcon,
  likes: ThumbsUpIcon,
  patients: BoyIcon,
  rating: StarIcon,
};

/** Beside a figure about an expert, on the card and in the profile. Nothing for a name that the app doesn't know. */
export function StatIcon({ name = '', ...look }: IIconProps & { name?: string }) {
  if (!Object.hasOwn(ICONS, name)) return null;
  const Icon = ICONS[name]!;
  return <Icon {...look} />;
}
