export { default, type ISkeletonBoneProps as IShimmerProps } from '../../common/SkeletonBone';
