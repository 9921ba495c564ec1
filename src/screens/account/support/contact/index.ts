export { ContactUsPage as default } from './ContactUsPage';
