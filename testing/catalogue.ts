/** For a test without the whole app that asks for the features' own screens, widgets or actions. */
export { installCatalogue } from '../BaseApp/catalogue';
