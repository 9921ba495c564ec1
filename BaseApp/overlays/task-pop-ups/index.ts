export { CounterSheet, HeroBannerSheet, ListingSheet } from './popUpSheets';
