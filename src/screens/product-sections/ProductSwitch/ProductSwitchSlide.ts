import { behindShape } from '@/widgets/runtime';

import { ProductSwitch } from './ProductSwitch';
import { switchCard } from './shape';

/** The card for the general slider, which hands on what the back end sent. */
export const ProductSwitchSlide = behindShape(switchCard, ProductSwitch);
