export { homePageName, HomePageName } from './HomePageName';
