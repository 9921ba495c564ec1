import type { Feature } from '../site.ts';
import { account } from './account/account.ts';
import { addresses } from './addresses.ts';
import { appointments } from './appointments/appointments.ts';
import { assessment } from './assessment/assessment.ts';
import { photoUploads } from './assessment/photo-uploads.ts';
import { cart } from './cart.ts';
import { checkout } from './checkout/checkout.ts';
import { contactSync } from './contact-sync.ts';
import { core } from './core.ts';
import { habitBoosts } from './habit-boosts/habit-boosts.ts';
import { habitHome } from './habit-home/habit-home.ts';
import { habitQuestions } from './habit-tasks/habit-questions.ts';
import { habitTasks } from './habit-tasks/habit-tasks.ts';
import { home } from './home.ts';
import { login } from './onboarding/login.ts';
import { onboarding } from './onboarding/onboarding.ts';
import { overlays } from './overlays.ts';
import { payments } from './payments/payments.ts';
import { wallet } from './payments/wallet.ts';
import { productSections } from './product/product-sections.ts';
import { productSuggestions } from './product/product-suggestions.ts';
import { product } from './product/product.ts';
import { planCart } from './report/plan-cart.ts';
import { report } from './report/report.ts';
import { secondOpinion } from './second-opinion/second-opinion.ts';
import { shop } from './shop/shop.ts';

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
