export { SkeletonBone as default } from './SkeletonBone';
