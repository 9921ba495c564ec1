export { default } from '../../common/SkeletonBone';
