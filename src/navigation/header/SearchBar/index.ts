export { AnimatePlaceholder, type IAnimatePlaceholderProps } from './AnimatePlaceholder';
export { AnimationText, type IAnimationTextProps } from './AnimationText';
export { type INewSearchBarProps, NewSearchBar } from './NewSearchBar';
