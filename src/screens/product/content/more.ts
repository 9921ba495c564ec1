export { CertificationsContainer } from './Certifications/Certifications';
export { GenericCTAGridContainer } from './GenericCTAGridContainer';
export { HomePageNameContainer } from './HomePageName/HomePageName';
export { HowToUseContainer } from './HowToUse/HowToUse';
export { IngredientsContainer } from './Ingredients/Ingredients';
export { TabsWidgetContainer } from './TabsWidget/TabsWidget';
export { WalletNudgeContainer } from './WalletNudge/WalletNudge';
