export { BottomIslandV2 } from './BottomIslandV2';
export { BottomIslandV2Carousel, type IBottomIsland } from './BottomIslandV2Carousel';
