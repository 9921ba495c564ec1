export { type ISkeletonBoneProps, SkeletonBone as default } from './SkeletonBone';
