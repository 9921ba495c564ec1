// The library's one import point for features: names only, so nothing below the features imports it.
export { SCREEN_NAMES as SCREENS } from '@/core/navigation/screenNames';

export * from './components/base';
export { default as BlogCard } from './components/common/BlogCard';
export { CardCarousel, default as Carousel } from './components/common/CardCarousel';
export { default as CheckBoxList } from './components/common/CheckBoxList';
export { default as CircularProgressBar } from './components/common/CircularProgressBar';
export { default as CustomMaterialMenu } from './components/common/CustomMaterialMenu';
export { default as FallBackScreen } from './components/common/FallBackScreen';
export { default as ForceUpdate, type IForceUpdateProps } from './components/common/ForceUpdate';
export { default as GenericCTAGrid } from './components/common/GenericCTAGrid';
export { default as IASingleImageUpload } from './components/common/IASingleImageUpload';
export { default as ImageBanner } from './components/common/ImageBanner';
export { ImageCarousel } from './components/common/ImageCarousel';
export { default as ImageComponent } from './components/common/ImageComponent';
export { default as ImageContainerV2 } from './components/common/ImageContainerV2';
export { default as ImagePreviewBox } from './components/common/ImagePreviewBox';
export { InfoCard } from './components/common/InfoCard';
export { default as OptimizedImage } from './components/common/OptimizedImage';
export { default as PaginatedSlider } from './components/common/PaginatedSlider';
export { PillsV2 } from './components/common/PillsV2';
export { default as Section } from './components/common/Section';
export { default as Slider } from './components/common/Slider';
export { StringComponent as StringComponentV2 } from './components/common/StringComponentV2';
export { default as TestimonialsCard } from './components/common/TestimonialsCard';
export type { ITheme } from './theme';
