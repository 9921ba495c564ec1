export { SocialMediaCard as default } from './SocialMediaCard';
