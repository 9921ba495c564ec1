// The first of the library's component indexes: names only. Features take them from the library's own index.
export { VideoWrapper } from '../common/VideoPlayer';
export { default as Banner } from '../common/Banner';
export {
  type IPricingSummaryConfig,
  type IPricingSummaryProps,
  default as PricingSummary,
} from '../common/PricingSummary';
export { type IRatingsProps, default as Ratings } from '../common/Ratings';
export { type IStarProps, default as Star } from '../common/Star';
export { type ITagProps, default as Tag } from '../common/Tag';
export { default as Box } from './Box';
export { default as Button } from './Button';
export { default as CheckBox, type ICheckBoxProps } from './CheckBox';
export { default as IANextButton, type IANextProps } from './IANext';
export { default as RadioButton } from './RadioButton';
export { default as RightChevron } from './RightChevron';
