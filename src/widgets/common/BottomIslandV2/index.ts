export { BottomIslandV2, type IBottomIslandV2Widget } from './BottomIslandV2';
export { BottomIslandV2Carousel, type IBottomIsland } from './BottomIslandV2Carousel';
