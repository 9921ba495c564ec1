import type { Feature } from '../site.ts';
import { account } from './account.ts';
import { addresses } from './addresses.ts';
import { appointments } from './appointments.ts';
import { assessment } from './assessment.ts';
import { cart } from './cart.ts';
import { checkout } from './checkout.ts';
import { contactSync } from './contact-sync.ts';
import { core } from './core.ts';
import { habitBoosts } from './habit-boosts.ts';
import { habitHome } from './habit-home.ts';
import { habitQuestions } from './habit-questions.ts';
import { habitTasks } from './habit-tasks.ts';
import { home } from './home.ts';
import { login } from './login.ts';
import { onboarding } from './onboarding.ts';
import { overlays } from './overlays.ts';
import { payments } from './payments.ts';
import { photoUploads } from './photo-uploads.ts';
import { planCart } from './plan-cart.ts';
import { productSections } from './product-sections.ts';
import { productSuggestions } from './product-suggestions.ts';
import { product } from './product.ts';
import { report } from './report.ts';
import { secondOpinion } from './second-opinion.ts';
import { shop } from './shop.ts';
import { wallet } from './wallet.ts';

export const FEATURES: readonly Feature[] = [
  core,
  login,
  home,
  contactSync,
  onboarding,
  shop,
  product,
  productSections,
  productSuggestions,
  cart,
  addresses,
  checkout,
  payments,
  wallet,
  account,
  appointments,
  assessment,
  photoUploads,
  report,
  planCart,
  habitTasks,
  habitBoosts,
  habitQuestions,
  habitHome,
  secondOpinion,
  overlays,
];
