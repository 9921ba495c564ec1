export { WhatDoesProductDo as default } from './WhatDoesProductDo';
export { WhatDoesProductDoList } from './WhatDoesProductDoList';
