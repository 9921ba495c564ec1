import { createContainer } from '@/shared/product/createContainer';

import { textBlock } from './shape';
import { StringComponent } from './StringComponent';

export const TextContainer = createContainer({ identifier: 'TEXT_COMPONENT', data: textBlock }, ({ data }) => (
  <StringComponent {...data} />
));
